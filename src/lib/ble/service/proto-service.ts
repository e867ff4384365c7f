import * as ota from '@/lib/serialize/ota-v2';
import * as proto from '@/lib/serialize/proto/core';
import type { BleMessage, BleNotification } from '../service';
import { ServiceRecord, type WriteFlags } from './record';
import { handleNotify, initNetwork } from './common';
import type { Partition } from '@/lib/serialize/partition';
import { messageFlags } from '@/lib/protocol/ble';
import { otaV2Spec } from '@/lib/protocol/ota-v2';
import { read } from '@/db/core';
import { writeEvent } from './common-writer';

/** Messages of an update go in frames of their own type, on Android without waiting for the device's word. */
export const writeFlagsOf = ({ event }: BleMessage): WriteFlags =>
  ota.isOtaV2Message(event)
    ? {
        'message-flag': otaV2Spec[event]['message-flag'],
        'write-without-response?': read('system.os') === 'android',
      }
    : { 'message-flag': messageFlags.protobuf };

/** Most devices: protobuf for commands and events, and short messages of their own for new firmware. */
export class ProtoService extends ServiceRecord {
  readonly 'service-type' = 'proto-service';
  readonly 'tx-delay-ms' = 0;

  init() {
    return initNetwork(this);
  }

  notify(notification: BleNotification): void {
    handleNotify(this, notification);
  }

  write(message: BleMessage): Promise<void> {
    return writeEvent(this, message, writeFlagsOf(message));
  }

  transcode(message: BleMessage): Uint8Array {
    return ota.isOtaV2Message(message.event) ? ota.encode(message) : proto.transcode(message);
  }

  isLikely(messageFlag: number, body: Uint8Array): boolean {
    return ota.isOtaV2Flag(messageFlag) || proto.beginsMessage(body);
  }

  partitionStream(messageFlag: number, bytes: Uint8Array): Partition<BleMessage> {
    return ota.isOtaV2Flag(messageFlag)
      ? { items: [ota.decode(messageFlag, bytes)] }
      : proto.partitionStream(bytes);
  }
}
