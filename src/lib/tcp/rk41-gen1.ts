import { type SocketPayload, notifySubscribers } from '../socket';
import { clear, findOne, read, write as writeToDb } from '@/db/core';
import { encode, partitionStream } from '@/lib/serialize/tcp-json/core';
import type { DeviceCommand } from '@/lib/protocol/commands';
import { Link } from '../link';
import { getPermissions } from '../permissions';
import { openTcp } from '@/platform/tcp';
import { pipelineSubAppState } from '../app-state';
import { prefixFgYellow } from '@/util/log';
import { unsub } from '../pipeline';

/** The phone is in the own Wi-Fi of one timer at most, and there every such timer has the same address. */
const connectionId = 'rk41-gen1';

const path = ['sockets', 'tcp', connectionId] as const;

/** How soon the timer takes a call, and says a word when it is asked for one. */
const timeoutMs = 5_000;

export const isConnected = (): boolean => read(path)?.['connection-state'] === 'connected';

/** The timer at the other end, once it has said who it is and if it is among the devices of the account. */
export function connectedDeviceId(): string | undefined {
  const { mac_address } = read(path, {});
  return mac_address === undefined ? undefined : findOne('records.devices', { mac_address })?.id;
}

/** Who this is only the timer itself can tell: whichever is near has the same address. */
const whoAreYou = encode({ event: 'get_device_info' });

/** What has arrived of a message whose end has not come yet. */
let rest: Uint8Array = new Uint8Array();

function publish(payload: SocketPayload): void {
  const { mac_address } = read(path, {});
  notifySubscribers('tcp', {
    'connection-id': connectionId,
    ...(mac_address !== undefined && { mac_address }),
    payload,
  });
}

function hear(bytes: Uint8Array): void {
  const { items, rest: unfinished = new Uint8Array() } = partitionStream(
    Uint8Array.from([...rest, ...bytes]),
  );
  rest = unfinished;
  for (const payload of items) {
    const { event, id } = payload;
    if (event === 'device_info' && typeof id === 'string') writeToDb([...path, 'mac_address'], id);
    publish(payload);
  }
}

function noteOpen(isOpen: boolean): void {
  rest = new Uint8Array();
  writeToDb(path, { 'connection-state': isOpen ? 'connected' : 'not-connected' });
  if (!isOpen) return;
  link.ask(whoAreYou, timeoutMs);
  publish({ event: 'socket_connected' });
}

function noteLost(reason?: Error): void {
  if (reason !== undefined) publish({ event: 'socket_error', error: reason.message });
  publish({ event: 'socket_disconnected' });
}

const link = new Link<Uint8Array>({
  open: ears => {
    const [host, port] = [read('config.timer-host', ''), read('config.timer-port', 0)];
    return openTcp({ host, port, timeoutMs }, ears);
  },
  hear,
  noteOpen,
  noteLost,
  openWithinMs: timeoutMs,
  longestPauseMs: 1_000,
});

/** For someone who waits for an answer: when the timer says nothing at all, a new connection takes the place. */
export const prove = (): void => {
  if (isConnected()) link.ask(whoAreYou, timeoutMs);
};

/** While the app was away the phone may have changed its network, or let the connection die. */
const lookAgain = () => (isConnected() ? prove() : link.wake());

const isWanted = () => read(path) !== undefined;

/**
 * Calls the timer in whose own Wi-Fi the phone is, and again whenever the connection is lost, until `disconnect`.
 * Rejects when nobody answers now.
 */
export async function connect(): Promise<void> {
  if (!isConnected()) writeToDb(path, { 'connection-state': 'connecting' });
  pipelineSubAppState(connectionId, 'active', lookAgain);
  try {
    await getPermissions('local-network');
  } catch (failure) {
    disconnect();
    throw failure;
  }
  // People may have gone on while they were asked.
  if (!isWanted()) throw new Error('The connection is not wanted any more');
  await link.connect();
}

/** Sends a command to that timer. Rejects when there is no connection and none comes about. */
export async function write(command: DeviceCommand): Promise<void> {
  if (!isWanted()) throw new Error(`Not connected to a timer that could take ${command.event}`);
  await link.connect();
  link.send(encode(command));
  prefixFgYellow('TCP >>', new Date(), command);
}

/** Ends the connection, which is no news to anybody; it stays closed until someone asks for it again. */
export function disconnect(): void {
  unsub(connectionId);
  link.disconnect();
  clear(path);
}
