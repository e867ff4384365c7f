import {
  type WaitOptions,
  publish,
  readUntil as readEventUntil,
  topicHasSubscribers,
  topicSub,
  unsub,
} from './pipeline';
import { prefixFgBlue, prefixFgGreen, prefixFgYellow } from '@/util/log';
import { read } from '@/db/core';

/** The ways to a device. Each has a topic of its own name on which everything that arrives is published. */
export type SocketType = 'ble' | 'websocket' | 'tcp';

const socketTypes: readonly SocketType[] = ['ble', 'websocket', 'tcp'];

/** A message of a device, or of the cloud about one. */
export interface SocketPayload {
  readonly event?: string;
  readonly device_id?: string;
  readonly [field: string]: unknown;
}

/** What a link publishes: a message that came in, or news of the link itself, which has no payload. */
export interface SocketEvent {
  readonly event?: string;
  readonly payload?: SocketPayload;
  readonly mac_address?: string;
  readonly 'ble-id'?: string;
  readonly command?: string;
  readonly seq?: number;
  readonly [field: string]: unknown;
}

const logReceived: Readonly<Record<SocketType, (event: SocketEvent) => void>> = {
  ble: event =>
    prefixFgBlue(event.command === undefined ? 'BLE <<' : `BLE [:${event.command} ${event.seq}] <<`, event),
  websocket: event => prefixFgGreen('WS <<', event),
  tcp: event => prefixFgYellow('TCP <<', event),
};

/** Logs what arrived over a link and hands it to the subscribers of that link, if there are any. */
export function notifySubscribers(type: SocketType, event: SocketEvent): void {
  logReceived[type](event);
  if (topicHasSubscribers(type)) publish(type, event);
}

/** Calls the handler with everything that arrives over the link; the same id replaces its handler. */
export const subscribe = (
  topic: SocketType | 'firehose',
  id: string,
  handler: (event: SocketEvent) => unknown,
): void => topicSub(topic, id, handler);

export const unsubscribe = unsub;

type Answer = string | ((payload: SocketPayload) => boolean);

async function readPayload(
  types: readonly SocketType[],
  answer: Answer,
  isHeard: (event: SocketEvent) => boolean,
  options: WaitOptions,
): Promise<SocketPayload> {
  const test = typeof answer === 'string' ? (payload: SocketPayload) => payload.event === answer : answer;
  const isAnswer = ({ payload }: SocketEvent) => payload !== undefined && test(payload);
  const event = await readEventUntil<SocketEvent>(types, found => isHeard(found) && isAnswer(found), options);
  return event.payload ?? {};
}

/** The first message over the link, from whichever device, that is the named event or passes the test. */
export const readUntil = (type: SocketType, answer: Answer, options: WaitOptions): Promise<SocketPayload> =>
  readPayload([type], answer, () => true, options);

/** A device by its id, or as a record: a device that is being set up has none in the store yet. */
export type AskedDevice = string | { readonly id?: string; readonly mac_address?: string };

/**
 * Whether the event tells of this device. The cloud names devices by id, a direct link by address as soon as it is
 * known. A device that is being set up may know neither of itself: it is the one at the other end.
 */
function comesFrom(device: AskedDevice, { payload, mac_address }: SocketEvent): boolean {
  const { id, mac_address: mac } =
    typeof device === 'string'
      ? { id: device, mac_address: read(['records', 'devices', device])?.mac_address }
      : device;
  if (payload?.device_id !== undefined) return payload.device_id === id;
  const isUnknown = typeof device !== 'string' && id === undefined && mac === undefined;
  return mac_address === undefined || isUnknown || mac_address === mac;
}

/**
 * The device's answer, over whichever link it comes. Give the command as `send`: it goes out once the wait is
 * listening. Ends with the answer, or fails with the command, the time limit or the signal.
 */
export const waitFor = (device: AskedDevice, answer: Answer, options: WaitOptions): Promise<SocketPayload> =>
  readPayload(socketTypes, answer, event => comesFrom(device, event), options);
