import type { Answer, Connection, Ears, Question } from './host';
import WebSocket from 'ws';
import { cloudHost } from '../tools/phone-build';

const noInternet = 'The Internet connection appears to be offline.';
const nothing = { send: () => {}, sendBytes: () => {}, ping: () => {}, close: () => {} };

/** All that leaves the phone, through the air or the internet: it goes to the simulator. */
export class Network {
  /** Where the simulated cloud really is, without the protocol. */
  readonly #host: string;
  /** The open connections, and whether they go through the internet. */
  readonly #open = new Map<WebSocket, boolean>();
  #hasInternet: boolean;

  constructor(url: string, hasInternet = true) {
    this.#host = new URL(url).host;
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
    const url = isOnline ? address.replace(cloudHost, this.#host) : `ws://${this.#host}${address}`;
    const socket = new WebSocket(url, [...protocols]);
    const opened = new Promise<void>(resolve => socket.on('open', resolve));
    this.#open.set(socket, isOnline);
    socket.on('open', () => ears.open?.());
    socket.on('message', (data: Buffer, isBinary) =>
      ears.message?.(isBinary ? data.toString('base64') : this.#asKnown(data.toString()), isBinary),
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
    const answer = await fetch(url.replace(cloudHost, this.#host), {
      method,
      headers: headers.map(([name, value]): [string, string] => [name, value]),
      ...(body && { body: Uint8Array.from(body) }),
      signal,
    });
    return {
      headers: [...answer.headers],
      status: answer.status,
      statusText: answer.statusText,
      url: this.#asKnown(answer.url),
      bytes: this.#asKnown(Buffer.from(await answer.arrayBuffer()).toString('latin1')),
    };
  }

  /** What the cloud says of its own addresses, as the app knows them. */
  #asKnown(text: string): string {
    return text.replaceAll(this.#host, cloudHost);
  }

  close(): void {
    for (const socket of this.#open.keys()) socket.terminate();
  }
}
