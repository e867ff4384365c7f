import type { BleCentral, BleMessage, BleNotification, IBLEService } from '../service';
import { type Frame, readFrame } from './frame';
import type { LinkSession, ServiceRecord } from './record';
import {
  aesCharUuid,
  encryptionFrameSize,
  networkCharUuid,
  readCharUuid,
  serviceUuid,
} from '@/lib/protocol/ble';
import { error, print } from '@/util/log';
import { incCtr, performCrypto } from './crypto';
import { read, write } from '@/db/core';
import { sleep, within } from '@/util/waiting';
import { base64ToBytes } from '@/util/bytes';
import { logError } from '@/lib/analytics';
import { notifySubscribers } from '@/lib/socket';
import { randomBytes } from '@/platform/random';

/** No call to the phone's Bluetooth may take longer: some never settle when the link is gone. */
const callLimitMs = 10_000;

/** How many steps of the counter the app tries ahead, to catch up with a frame that it never received. */
const counterRetries = 16;

/** iOS writes the ids of services and characteristics in capitals. */
export const upcaseIos = (text: string): string => (read('system.os') === 'ios' ? text.toUpperCase() : text);

type AnyService = ServiceRecord<unknown>;

/** The service of the connection to that device, if there is one. */
export const getService = ({ mac_address }: { readonly mac_address: string }): IBLEService | undefined =>
  read(['sockets', 'ble', 'devices', mac_address])?.service;

/** Calls the phone's Bluetooth for the service; the call ends with the connection, and after a while in any case. */
export async function callCentral<T>(
  service: AnyService,
  call: (blm: BleCentral, bleId: string, uuid: string) => Promise<T>,
): Promise<T> {
  const { blm, signal, 'ble-id': bleId } = service;
  signal.throwIfAborted();
  return within(call(blm, bleId, upcaseIos(serviceUuid)), { timeoutMs: callLimitMs, signal });
}

const writeTo = (service: AnyService, characteristic: string, bytes: Uint8Array) =>
  callCentral(service, (blm, bleId, uuid) => blm.write(bleId, uuid, upcaseIos(characteristic), bytes));

/** Gives a new device its number in the mesh and the network key, once for all connections to come. */
async function provisionDevice(service: AnyService, key: Uint8Array): Promise<void> {
  const id = service['mesh-device-id'] ?? 1;
  try {
    await writeTo(service, networkCharUuid, Uint8Array.from([id % 256, Math.floor(id / 256), ...key]));
    const path = ['sockets', 'ble', 'devices', service.mac_address] as const;
    const device = read(path);
    if (device !== undefined) write(path, { ...device, provisioned: true });
    await sleep(service['tx-delay-ms'], service.signal);
  } catch (cause) {
    error('Failed to provision device!', cause);
    throw new Error('device-provisioning-failed', { cause });
  }
}

/** The device has answered once its first four bytes say something and the others nothing. */
const isAnswer = (bytes: Uint8Array) =>
  bytes.subarray(0, 4).some(byte => byte !== 0) && bytes.subarray(4).every(byte => byte === 0);

/** Waits until the device has made its part of the nonce; both parts together are the session. */
async function readAesInitResponse(service: AnyService, request: Uint8Array): Promise<LinkSession> {
  const endsAt = Date.now() + callLimitMs;
  try {
    for (;;) {
      const answer = await callCentral(service, (blm, bleId, uuid) =>
        blm.read(bleId, uuid, upcaseIos(aesCharUuid)),
      );
      if (isAnswer(answer)) {
        const nonce = Uint8Array.from(request);
        nonce.set(answer.subarray(0, 4));
        const view = new DataView(nonce.buffer);
        return {
          iv: nonce.slice(0, 12),
          'enc-ctr': view.getUint32(12, true),
          'dec-ctr': view.getUint32(16, true),
        };
      }
      if (Date.now() >= endsAt) throw new Error('The device does not answer');
      await sleep(0, service.signal);
    }
  } catch (cause) {
    error('Failed to read AES!', cause);
    throw new Error('read-aes-init-response.failed', { cause });
  }
}

/** Lets the device send frames. */
export async function subscribeReadChar(service: AnyService): Promise<void> {
  try {
    await callCentral(service, (blm, bleId, uuid) =>
      blm.startNotification(bleId, uuid, upcaseIos(readCharUuid)),
    );
  } catch (failure) {
    error('Unable to subscribe to characteristic notifications!');
    print(failure);
  }
}

async function agreeOnSession(service: AnyService): Promise<LinkSession> {
  try {
    const request = randomBytes(20);
    request[11] = Math.max(0, service['tx-delay-ms']);
    await writeTo(service, aesCharUuid, request);
    const session = await readAesInitResponse(service, request);
    service.session = session;
    await subscribeReadChar(service);
    return session;
  } catch (cause) {
    // The device may have left the old one already.
    service.session = undefined;
    error('Failed attempting to initialize AES!', cause);
    throw new Error('init-aes.failed', { cause });
  }
}

/** A new session. Who asks while one is being set up gets that one. */
export function initAes(service: AnyService): Promise<LinkSession> {
  service.settingUp ??= agreeOnSession(service).finally(() => {
    service.settingUp = undefined;
  });
  return service.settingUp;
}

/** A new session without anybody who waits for it. Where none comes about the link is dead: a new one replaces it. */
export function restartAes(service: AnyService): void {
  if (service.settingUp !== undefined) return;
  initAes(service)
    .catch(() => (service.signal.aborted ? undefined : service.blm.disconnect(service['ble-id'])))
    .catch(print);
}

/** The secured link: the device has the network key, and there is a session. */
export async function initNetwork(service: AnyService): ReturnType<IBLEService['init']> {
  const key = service['network-key'] ?? '';
  if (key === '') return 'network-key-needed';
  service.aes = base64ToBytes(key);
  // A device that was given half a key could be reached by nobody.
  if (service.aes.length !== encryptionFrameSize) throw new Error('The network key has the wrong length');
  if (read(['sockets', 'ble', 'devices', service.mac_address])?.provisioned !== true) {
    await provisionDevice(service, service.aes);
  }
  await initAes(service);
  return 'ready';
}

const joined = (first: Uint8Array | undefined, second: Uint8Array) =>
  first === undefined ? second : Uint8Array.from([...first, ...second]);

/** What the body completes. A body without sense costs only what it should have said. */
function takeIn<Item>(service: ServiceRecord<Item>, type: number, body: Uint8Array): readonly Item[] {
  const partial = service['partial-messages'];
  const bytes = joined(partial.get(type), body);
  partial.delete(type);
  try {
    const { items, rest } = service.partitionStream(type, bytes);
    if (rest !== undefined) partial.set(type, rest);
    return items;
  } catch (failure) {
    error('Error partitioning protobuf streams!!', failure);
    return [];
  }
}

/** The body in the clear, with the counter moved behind it; undefined when no counter near the app's fits. */
function decipher(service: AnyService, { type, body, isBodyOf }: Frame, retries: number) {
  const { session, 'skip-crypto': isClear } = service;
  if (isClear) return isBodyOf(body) ? body : undefined;
  if (session === undefined) return undefined;
  for (let guess = 0; guess <= retries; guess += 1) {
    const [counter, plain] = performCrypto(service, incCtr(session['dec-ctr'], guess), body);
    if (isBodyOf(plain) && (guess < 2 || service.isLikely(type, plain))) {
      session['dec-ctr'] = counter;
      // A frame got lost: the messages that were begun can't be completed any more.
      if (guess > 0) service['partial-messages'].clear();
      return plain;
    }
    if (guess < retries) error('BLE message checksum does not match!  Retrying...');
  }
  return undefined;
}

/** The messages that a frame completes; none for a frame that can't be read, which begins a new session. */
export function decodeMessages<Item>(
  service: ServiceRecord<Item>,
  bytes: Uint8Array,
  retries = counterRetries,
): readonly Item[] {
  const frame = readFrame(bytes);
  if (frame === undefined) error('BLE unable to read msg-body!');
  const plain = frame && decipher(service, frame, retries);
  if (frame !== undefined && plain !== undefined) return takeIn(service, frame.type, plain);
  if (!service['skip-crypto']) {
    error('BLE message checksum does not match!  Out of retries, reinitializing AES!!');
    restartAes(service);
  }
  return [];
}

/** Publishes what the device said. */
export function handleNotify(service: ServiceRecord, { payload }: BleNotification): void {
  if (payload.length === 0) {
    const message = `handle-notify payload is not a seq (type: ${typeof payload})`;
    error(message);
    logError({
      ns: 'tavlo-app.lib.ble.service.common',
      function: 'handle-notify',
      error_type: 'payload-not-seq',
      message,
      mac_address: service.mac_address,
    });
    return;
  }
  for (const message of decodeMessages(service, payload)) publishMessage(service, message);
}

export function publishMessage(
  { 'ble-id': bleId, mac_address }: AnyService,
  payload: BleMessage,
  header: { readonly seq?: number | undefined; readonly command?: string | undefined } = {},
): void {
  notifySubscribers('ble', { event: 'notify', ...header, 'ble-id': bleId, mac_address, payload });
}
