import { simulatorUrl } from './simulator';

/*
 * A browser has no Bluetooth that an app may use like a phone's. The simulator plays the radio: what goes over the
 * air passes here byte for byte.
 */

interface Told {
  readonly event: string;
  readonly [field: string]: unknown;
}

interface Answer {
  readonly answers: number;
  readonly result?: unknown;
  readonly error?: string;
}

interface Waiting {
  readonly resolve: (result: unknown) => void;
  readonly reject: (failure: Error) => void;
}

const listeners = new Set<(told: Told) => void>();
const waiting = new Map<number, Waiting>();
let asked = 0;
let opened: Promise<WebSocket> | undefined;

function hear(message: Told | Answer): void {
  if ('event' in message) {
    for (const listener of listeners) listener(message);
    return;
  }
  const { resolve, reject } = waiting.get(message.answers) ?? {};
  waiting.delete(message.answers);
  if (message.error === undefined) resolve?.(message.result);
  else reject?.(new Error(message.error));
}

const open = (): Promise<WebSocket> =>
  new Promise((resolve, reject) => {
    const socket = new WebSocket(`${simulatorUrl.replace(/^http/, 'ws')}/radio`);
    socket.onopen = () => resolve(socket);
    socket.onmessage = ({ data }: MessageEvent<string>) => hear(JSON.parse(data));
    socket.onclose = () => {
      opened = undefined;
      const lost = new Error('The radio is gone');
      reject(lost);
      for (const { reject: giveUp } of waiting.values()) giveUp(lost);
      waiting.clear();
      hear({ event: 'radio-gone' });
    };
  });

/** Asks the radio to do something, and gives what it answers. */
export async function askRadio<Result = void>(request: string, details: object = {}): Promise<Result> {
  opened ??= open();
  const socket = await opened;
  asked += 1;
  const id = asked;
  return new Promise<Result>((resolve, reject) => {
    waiting.set(id, { resolve: result => resolve(result as Result), reject });
    socket.send(JSON.stringify({ id, request, ...details }));
  });
}

/** Hears all that the radio tells by itself; the answer ends that. */
export function onRadio(listener: (told: Told) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
