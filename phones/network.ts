import type { Answer, Connection, Ears, Question } from './host';
import WebSocket from 'ws';

/** The address of the simulated cloud in the app, which is built before there is any. */
const builtIn = /^(http|ws):\/\/localhost:8090/;

const noInternet = 'The Internet connection appears to be offline.';
const nothing = { send: () => {}, sendBytes: () => {}, ping: () => {}, close: () => {} };

/** All that leaves the phone, through the air or the internet: it goes to the simulator. */
export class Network {
  readonly #url: string;
  /** The open connections, and whether they go through the internet. */
  readonly #open = new Map<WebSocket, boolean>();
  #hasInternet: boolean;

  constructor(url: string, hasInternet = true) {
    this.#url = url;
    this.#hasInternet = hasInternet;
  }

  get hasInternet(): boolean {
    return this.#hasInternet;
  }

  /** What is in the air around the phone stays there. */
  set hasInternet(is: boolean) {
    this.#hasInternet = is;
    if (!is) for (const [socket, isOnline] of this.#open) if (isOnline) socket.terminate();
  }

  /** Calls something near the phone by a path, or the cloud by its whole address. */
  connect(address: string, protocols: readonly string[], ears: Ears): Connection {
    const isOnline = !address.startsWith('/');
    if (isOnline && !this.#hasInternet) {
      setImmediate(() => ears.failed?.(noInternet));
      return nothing;
    }
    const ours = this.#url.replace('http', 'ws');
    const url = isOnline ? address.replace(builtIn, ours) : ours + address;
    const socket = new WebSocket(url, [...protocols]);
    const opened = new Promise<void>(resolve => socket.on('open', resolve));
    this.#open.set(socket, isOnline);
    socket.on('open', () => ears.open?.());
    socket.on('message', (data: Buffer, isBinary) =>
      ears.message?.(data.toString(isBinary ? 'base64' : 'utf8'), isBinary),
    );
    socket.on('error', ({ message }) => ears.failed?.(message));
    socket.on('close', (code, reason) => {
      this.#open.delete(socket);
      ears.closed?.(code, reason.toString());
    });
    const send = (data: string | Buffer) => void opened.then(() => socket.send(data));
    return {
      send,
      sendBytes: bytes => send(Buffer.from(bytes, 'base64')),
      ping: () => socket.ping(),
      close: (code, reason) => socket.close(code, reason),
    };
  }

  async fetch(url: string, { method, headers, body }: Question, signal: AbortSignal): Promise<Answer> {
    if (!this.#hasInternet) throw new Error(noInternet);
    const answer = await fetch(url.replace(builtIn, this.#url), {
      method,
      headers: headers.map(([name, value]): [string, string] => [name, value]),
      ...(body && { body: Uint8Array.from(body) }),
      signal,
    });
    return {
      headers: [...answer.headers],
      status: answer.status,
      statusText: answer.statusText,
      url: answer.url,
      bytes: Buffer.from(await answer.arrayBuffer()).toString('latin1'),
    };
  }

  close(): void {
    for (const socket of this.#open.keys()) socket.terminate();
  }
}
