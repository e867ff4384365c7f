import type { BleMessage, BleNotification } from '../service';
import { type MeshItem, deserialize } from '@/lib/serialize/mesh/deserialize';
import { type MeshMessage, decode, encode } from '@/lib/serialize/mesh/core';
import { decodeMessages, initNetwork, publishMessage } from './common';
import { error, warn } from '@/util/log';
import { findOne, read, write } from '@/db/core';
import type { Partition } from '@/lib/serialize/partition';
import { ServiceRecord } from './record';
import { isEqual } from '@/util/equal';
import { messageFlags } from '@/lib/protocol/ble';
import { serialize } from '@/lib/serialize/mesh/serialize';
import { sleep } from '@/util/waiting';
import { writeEvent } from './common-writer';

const seqCount = 64;

/** A timer needs a moment to open or close its valve. */
const actsWithinMs = 1_000;

/** Hose timers that share a mesh: short bit-packed messages, one in each frame. */
export class MeshService extends ServiceRecord<MeshItem> {
  readonly 'service-type' = 'mesh-service';
  readonly 'tx-delay-ms' = 100;
  /** The number of the message that was written last. */
  seq = 0;

  private get path() {
    return ['sockets', 'ble', 'devices', this.mac_address] as const;
  }

  init() {
    const device = read(this.path);
    if (device !== undefined) write(this.path, { ...device, 'mesh-device-id': this['mesh-device-id'] });
    return initNetwork(this);
  }

  /** The run mode that the device has heard of, until its status says more. */
  private heardMode: readonly MeshItem[] = [];

  /** A receipt says that the device has heard. What it does now, only its status tells. */
  private async askWhatItDoes(): Promise<void> {
    await sleep(actsWithinMs, this.signal);
    await this.write({ event: 'get_device_status_info' });
  }

  /** Publishes what the device said, and confirms what it wrote. */
  notify({ payload }: BleNotification): void {
    const items = decodeMessages(this, payload);
    const raw = items[0]?.raw;
    const { seq, command } = raw ?? {};
    if (command === 'write-ack' && raw?.['message-id'] === 'device-control') {
      this.askWhatItDoes().catch(failure => warn('Could not ask what it does:', failure));
      this.heardMode = raw.payload?.['command'] === 'set-run-mode' ? items : [];
      return;
    }
    const isStatus = raw?.['message-id'] === 'device-status';
    // While it pauses for rain its status doesn't say whether it is switched on: there the receipt counts.
    const heard = isStatus && raw.payload?.['status'] === 'rain-delay' ? this.heardMode : [];
    if (isStatus) this.heardMode = [];
    for (const { deserialized } of [...heard, ...items]) publishMessage(this, deserialized, { seq, command });
    if (command !== 'write') return;
    this.writeOneMessage({ ...raw, command: 'write-ack' }).catch(() => {});
  }

  async write(message: BleMessage): Promise<void> {
    const place = findOne('records.devices', { mac_address: this.mac_address });
    const messages = serialize(message, place);
    if (messages.length === 0) warn('Mesh message has an empty payload.  Aborting write!');
    await Promise.all(messages.map(one => this.writeOneMessage(one)));
  }

  private async writeOneMessage(message: MeshMessage): Promise<void> {
    const completed = {
      'mesh-device-id': read(this.path)?.['mesh-device-id'],
      seq: (this.seq + 1) % seqCount,
      destination: 'gatt-device',
      payload: {},
      ...message,
    } as const;
    try {
      await writeEvent(this, completed, { 'message-flag': messageFlags.mesh });
      this.seq = completed.seq;
    } catch (failure) {
      error('Error lib.ble2.service.mesh-service/-write-one-message!', failure);
      throw failure;
    }
  }

  transcode(message: BleMessage): Uint8Array {
    return encode(message as MeshMessage);
  }

  /** The app would write the same message in the same bytes. */
  isLikely(_messageFlag: number, body: Uint8Array): boolean {
    const message = decode(body);
    return message['message-id'] !== undefined && isEqual([...encode(message)], [...body]);
  }

  partitionStream(_messageFlag: number, bytes: Uint8Array): Partition<MeshItem> {
    return { items: deserialize(decode(bytes)) };
  }
}
