import type { BleMessage, BleNotification } from '../service';
import { callCentral, handleNotify, subscribeReadChar, upcaseIos } from './common';
import { decodeFields, encodeFields } from '@/lib/serialize/mesh/core';
import { messageFlags, writeCharUuid } from '@/lib/protocol/ble';
import type { Partition } from '@/lib/serialize/partition';
import { ServiceRecord } from './record';
import { TranscodingError } from '@/lib/serialize/common';
import { buildFrame } from './frame';
import { meshBodySpec } from '@/lib/protocol/mesh';
import { writeEvent } from './common-writer';

const otaCommand = meshBodySpec['ota-command'];

/** A device that waits in its bootloader for new firmware. It has no key: nothing on this link is ciphered. */
export class OTAV1Service extends ServiceRecord {
  readonly 'service-type' = 'ota-v1-service';
  readonly 'tx-delay-ms' = 100;
  override readonly 'skip-crypto' = true;

  async init() {
    await subscribeReadChar(this);
    return 'ready' as const;
  }

  notify(notification: BleNotification): void {
    handleNotify(this, notification);
  }

  write(message: BleMessage): Promise<void> {
    return message.event === 'ota-update-block'
      ? this.writeOtaUpdateBlock(message)
      : writeEvent(this, message, { 'message-flag': messageFlags.default });
  }

  /** Blocks of firmware go at once, past the queue: whoever sends them waits for each. */
  private async writeOtaUpdateBlock(message: BleMessage): Promise<void> {
    const block = this.transcode(message);
    if (block.length > 255) throw new TranscodingError(`A block of ${block.length} bytes is too long`);
    const bytes = buildFrame(messageFlags.otaUpdateBlock, block, block);
    await callCentral(this, (blm, bleId, uuid) => blm.write(bleId, uuid, upcaseIos(writeCharUuid), bytes));
  }

  transcode(message: BleMessage): Uint8Array {
    if (message.event === 'ota-command') return encodeFields(otaCommand, message);
    // Any other command would reach the device as one that nobody gave.
    if (message.event !== 'ota-update-block') {
      throw new TranscodingError(`A device in its bootloader does not know ${message.event}`);
    }
    const { payload } = message;
    if (!(payload instanceof Uint8Array)) throw new TranscodingError('The block holds no bytes');
    return payload;
  }

  /** Without a cipher there is no counter to look for. */
  isLikely(): boolean {
    return true;
  }

  partitionStream(_messageFlag: number, bytes: Uint8Array): Partition<BleMessage> {
    return { items: [decodeFields(otaCommand, bytes)] };
  }
}
