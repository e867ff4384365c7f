import { type Ears, Link } from '../link';
import { clearDurableInterval, setDurableInterval } from '../durable-interval';
import { error, prefixFgGreen } from '@/util/log';
import { read, watch, write } from '@/db/core';
import { isPlainObject } from '@/util/equal';
import { notifySubscribers } from '../socket';
import { parseJson } from '@/util/json';
import { pipelineSubAppState } from '../app-state';
import { unsub } from '../pipeline';

const connectionId = 'core-websocket';

const keepAlive = 'websocket-keep-alive';
const keepAliveMs = 25_000;

/** How soon the cloud says a word when people wait for it, and how slow a line may be while nobody does. */
const answerMs = { waitedFor: 5_000, atLeisure: 15_000 } as const;

const statePath = ['sockets', 'websocket', connectionId, 'connection-state'] as const;

/** Whether what is sent now leaves the phone. */
export const isConnected = (): boolean => read(statePath) === 'connected';

const ping = { event: 'ping' };
/** Not every cloud answers pings. From one that has done so once, silence is a bad sign. */
let answersPings = false;

const url = () => read('config.web-socket-url', '');

function noteOpen(isOpen: boolean): void {
  write(statePath, isOpen ? 'connected' : 'disconnected');
  if (!isOpen) return clearDurableInterval(keepAlive);
  prefixFgGreen('Websocket connected to', url());
  // A connection can die soon: whether silence is a sign of that is found out at once.
  if (!answersPings) void say(ping);
  setDurableInterval(
    keepAlive,
    () => void say(ping, answersPings ? answerMs.atLeisure : undefined),
    keepAliveMs,
  );
}

function open({ opened, heard, closed }: Ears<string>): WebSocket {
  const socket = new WebSocket(url());
  socket.addEventListener('open', opened);
  socket.addEventListener('message', ({ data }) => {
    if (typeof data === 'string') heard(data);
  });
  socket.addEventListener('close', () => closed());
  return socket;
}

const link = new Link<string>({
  open,
  hello: () =>
    JSON.stringify({
      event: 'app_connection',
      nebix_session_token: read('common.session.nebix_api_key') ?? null,
    }),
  hear: text => {
    const payload = parseJson(text);
    if (!isPlainObject(payload)) return;
    if (payload.event === 'pong') answersPings = true;
    else notifySubscribers('websocket', { payload });
  },
  noteOpen,
  openWithinMs: 10_000,
  // Somebody may stand there and look at the water.
  longestPauseMs: 15_000,
});

let unwatchNetwork: (() => void) | undefined;

/** The phone may be in another network by now, and the connection dead. */
function lookAgain(): void {
  link.wake();
  if (answersPings && isConnected()) prove();
}

/** Tries at once when the phone is back: when the app returns, and when a request gets through again. */
function followPhone(): void {
  if (unwatchNetwork !== undefined) return;
  pipelineSubAppState(connectionId, 'active', lookAgain);
  unwatchNetwork = watch('common.network-connected', () => {
    if (read('common.network-connected') === true) lookAgain();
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
 * Sends a message, which is a question where it has a time limit: a connection on which nothing arrives in time is
 * replaced.
 */
async function say(message: object, answeredWithinMs?: number): Promise<boolean> {
  try {
    await connect();
    if (answeredWithinMs === undefined) link.send(JSON.stringify(message));
    else link.ask(JSON.stringify(message), answeredWithinMs);
    prefixFgGreen('WS >>', new Date(), message);
    return true;
  } catch (failure) {
    error('Error writing websocket!', failure);
    return false;
  }
}

/**
 * Sends a message to the cloud. Resolves in any case, with whether it has left the phone: whether it did anything is
 * told by the answer alone, so wait for that, with a time limit.
 */
export const send = (message: object): Promise<boolean> => say(message);

/**
 * For someone who waits for an answer: makes sure that the connection is alive. When the cloud says nothing at all,
 * not even that it is there, a new connection takes its place.
 */
export const prove = (): void => void say(ping, answerMs.waitedFor);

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
