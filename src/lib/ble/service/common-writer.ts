import type { QueuedWrite, ServiceRecord, WriteFlags } from './record';
import { callCentral, initAes, restartAes, upcaseIos } from './common';
import { isDeviceReady, isDeviceSyncing } from '../state-machine';
import { maxFrameBody, minMtu, totalProtocolOverhead, writeCharUuid } from '@/lib/protocol/ble';
import { prefixFgBlue, warn } from '@/util/log';
import type { BleMessage } from '../service';
import { TimedOut } from '@/util/waiting';
import { buildFrame } from './frame';
import { notifySubscribers } from '@/lib/socket';
import { performCrypto } from './crypto';
import { read } from '@/db/core';

type AnyService = ServiceRecord<unknown>;

function logWritten({ 'block-chunk': chunk, ...event }: BleMessage): void {
  const { command, seq } = event;
  const isNumbered = typeof command === 'string' && typeof seq === 'number';
  const shown = chunk === undefined ? event : { ...event, 'block-chunk': '<< binary >>' };
  prefixFgBlue(isNumbered ? `BLE [:${command} ${seq}] >>` : 'BLE >>', shown);
}

function writeFrame(
  service: AnyService,
  frame: Uint8Array,
  { 'write-without-response?': isUnconfirmed }: WriteFlags,
): Promise<unknown> {
  return callCentral(service, (blm, bleId, uuid) => {
    const write = isUnconfirmed === true ? blm.writeWithoutResponse : blm.write;
    return write(bleId, uuid, upcaseIos(writeCharUuid), frame);
  });
}

function bodySize({ mac_address }: AnyService): number {
  const mtu = read(['sockets', 'ble', 'devices', mac_address])?.mtu ?? minMtu;
  return Math.min(maxFrameBody, Math.max(mtu, minMtu) - totalProtocolOverhead);
}

/**
 * Writes the bytes frame by frame. The counter moves on with each frame that was written, since the device counts it,
 * whatever becomes of the next. While a new session is being set up the frames wait for it.
 */
async function writeStream(service: AnyService, { stream, ...flags }: QueuedWrite): Promise<void> {
  const type = flags['message-flag'];
  for (let offset = 0; offset < stream.length;) {
    const session = service['skip-crypto']
      ? undefined
      : ((await service.settingUp) ?? service.session ?? (await initAes(service)));
    const plain = stream.subarray(offset, offset + bodySize(service));
    const [counter, body] = performCrypto(service, session?.['enc-ctr'] ?? 0, plain);
    await writeFrame(service, buildFrame(type, body, plain), flags);
    if (session !== undefined) session['enc-ctr'] = counter;
    offset += plain.length;
  }
}

/** What can't be written leaves nothing behind it in the queue: later commands may rely on it. */
function giveUp(service: AnyService, failure: unknown): void {
  warn('Error flushing!', failure);
  // Nobody knows whether the device has counted that frame.
  if (failure instanceof TimedOut && !service['skip-crypto']) restartAes(service);
  for (const { raw, reject } of service['write-queue'].splice(0)) {
    notifySubscribers('ble', { event: 'error-writing', mac_address: service.mac_address });
    warn('Error writing event over BLE!', raw);
    reject(failure);
  }
}

/**
 * Writes what waits, one message after the other. Between them it waits for no timer: on Android that lasts a whole
 * frame, and with the app put away it may never fire.
 */
async function flush(service: AnyService): Promise<void> {
  if (service['writing?']) return;
  service['writing?'] = true;
  const queue = service['write-queue'];
  try {
    for (let next = queue[0]; next !== undefined; next = queue[0]) {
      await writeStream(service, next);
      queue.shift();
      logWritten(next.raw);
      next.resolve();
    }
  } catch (failure) {
    giveUp(service, failure);
  } finally {
    service['writing?'] = false;
  }
}

/** Resolves once the device has all of the message; rejects when it has not, or when the link is not ready. */
export async function writeEvent(service: AnyService, event: BleMessage, flags: WriteFlags): Promise<void> {
  if (!isDeviceReady() && !isDeviceSyncing()) {
    throw new Error(`BLE service ${service['service-type']} is not ready to write: ${event.event}`);
  }
  const stream = service.transcode(event);
  if (stream.length === 0) throw new Error(`There is nothing to write for ${event.event}`);
  await new Promise<void>((resolve, reject) => {
    service['write-queue'].push({ ...flags, raw: event, stream, resolve, reject });
    void flush(service);
  });
}
