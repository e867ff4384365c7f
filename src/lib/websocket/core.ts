import { clearDurableInterval, setDurableInterval } from '../durable-interval';
import { error, prefixFgGreen } from '@/util/log';
import { read, watch, write } from '@/db/core';
import { Link } from './link';
import { isPlainObject } from '@/util/equal';
import { notifySubscribers } from '../socket';
import { parseJson } from '@/util/json';
import { pipelineSubAppState } from '../app-state';
import { unsub } from '../pipeline';

const connectionId = 'core-websocket';

const keepAlive = 'websocket-keep-alive';
const keepAliveMs = 25_000;

const statePath = ['sockets', 'websocket', connectionId, 'connection-state'] as const;

/** Whether what is sent now leaves the phone. */
export const isConnected = (): boolean => read(statePath) === 'connected';

const url = () => read('config.web-socket-url', '');

function noteOpen(isOpen: boolean): void {
  write(statePath, isOpen ? 'connected' : 'disconnected');
  if (!isOpen) return clearDurableInterval(keepAlive);
  prefixFgGreen('Websocket connected to', url());
  setDurableInterval(keepAlive, () => void send({ event: 'ping' }), keepAliveMs);
}

const link = new Link({
  url,
  hello: () => ({
    event: 'app_connection',
    nebix_session_token: read('common.session.nebix_api_key') ?? null,
  }),
  hear: text => {
    const payload = parseJson(text);
    if (isPlainObject(payload)) notifySubscribers('websocket', { payload });
  },
  noteOpen,
});

let unwatchNetwork: (() => void) | undefined;

/** Tries at once when the phone is back: when the app returns, and when a request gets through again. */
function followPhone(): void {
  if (unwatchNetwork !== undefined) return;
  pipelineSubAppState(connectionId, 'active', () => link.wake());
  unwatchNetwork = watch('common.network-connected', () => {
    if (read('common.network-connected') === true) link.wake();
  });
}

/** Opens the app's one connection to the cloud and keeps it open until `disconnect`. Rejects when it fails now. */
export async function connect(): Promise<void> {
  followPhone();
  try {
    await link.connect();
  } catch (failure) {
    error('Could not connect websocket!', failure);
    throw failure;
  }
}

/**
 * Sends a message to the cloud. Resolves in any case, with whether it has left the phone: whether it did anything is
 * told by the answer alone, so wait for that, with a time limit.
 */
export async function send(message: object): Promise<boolean> {
  try {
    await connect();
    link.send(message);
    prefixFgGreen('WS >>', new Date(), message);
    return true;
  } catch (failure) {
    error('Error writing websocket!', failure);
    return false;
  }
}

/** Closes the connection; it stays closed until someone asks for it again. */
export function disconnect(): void {
  unwatchNetwork?.();
  unwatchNetwork = undefined;
  unsub(connectionId);
  link.disconnect();
}

/** A fresh connection, which tells the cloud who is signed in now. */
export function resetConnection(): Promise<void> {
  disconnect();
  return connect();
}
