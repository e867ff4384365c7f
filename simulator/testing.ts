import { type ClientRequest, type IncomingMessage, request } from 'node:http';
import type { ClockOptions } from './clock';
import { Duplex } from 'node:stream';
import type { Simulator } from './simulator';
import { WebSocket } from 'ws';
import { buffer } from 'node:stream/consumers';
import { demoPassword } from './seed/people';
import { once } from 'node:events';
import { startSimulator } from './start';

type Started = Awaited<ReturnType<typeof startSimulator>>;

const lost = () => new TypeError('fetch failed');

/** Asks the simulator as `fetch` does, without a network. */
async function ask({ connect }: Started, asked: Request): Promise<Response> {
  const { url, method, signal } = asked;
  const body = Buffer.from(await asked.arrayBuffer());
  const headers = { ...Object.fromEntries(asked.headers), 'content-length': String(body.length) };
  const sent = request(url, { method, headers, signal, createConnection: connect }).end(body);
  const [{ statusCode = 0, headers: told }, content] = await answerTo(sent);
  return new Response(content.length > 0 ? content : null, {
    status: statusCode,
    headers: told as Record<string, string>,
  });
}

async function answerTo(sent: ClientRequest) {
  try {
    const [answer] = (await once(sent, 'response')) as [IncomingMessage];
    return [answer, await buffer(answer)] as const;
  } catch (reason) {
    throw reason instanceof Error && reason.name === 'AbortError' ? reason : lost();
  }
}

/** A simulator that the app's own code finds when it runs in the same process; its clock stands still. */
export async function startForApp(clock: ClockOptions = {}) {
  const simulator = await startSimulator({ clock: { speed: 0, ...clock } });
  process.env.EXPO_PUBLIC_SIMULATOR_URL = simulator.url;
  return simulator;
}

/** The same with no network between the two. That takes no time, however busy the machine is: a play always goes alike. */
export async function startBesideApp(clock?: ClockOptions) {
  const simulator = await startForApp(clock);
  const { host } = new URL(simulator.url);
  const far = globalThis.fetch;
  globalThis.fetch = async (asked, init) => {
    const url = new URL(asked instanceof Request ? asked.url : asked);
    return url.host === host ? ask(simulator, new Request(asked, init)) : far(asked, init);
  };
  globalThis.WebSocket = class extends WebSocket {
    constructor(url: string) {
      const isNear = new URL(url).host === host;
      super(url, { createConnection: isNear ? simulator.connect : () => new Duplex().destroy(lost()) });
      // Its end follows, and says enough.
      this.on('error', () => {});
    }
  } as unknown as typeof globalThis.WebSocket;
  return simulator;
}

/** Someone who talks with the cloud as an app does. */
export function person(simulator: Simulator, email?: string, password = demoPassword) {
  const login = email === undefined ? undefined : simulator.accounts.signIn(email, password);
  const key = login?.nebix_api_key;
  const headers = {
    'content-type': 'application/json',
    ...(key === undefined ? {} : { 'nebix-api-key': key }),
  };

  /** Asks the cloud, as in `ask('GET devices')`. */
  const ask = async (request: string, body?: object) => {
    const [method = '', path = ''] = request.split(' ');
    const sent = body && JSON.stringify(body);
    const response = await fetch(`${simulator.url}/api/${path}`, { method, headers, body: sent ?? null });
    const answer: unknown = await response.json();
    return { status: response.status, answer };
  };

  /** Opens the live connection and keeps the frames that arrive. */
  const connect = async () => {
    const socket = new WebSocket(`${simulator.url.replace('http', 'ws')}/socket`);
    const frames: string[] = [];
    socket.on('message', (data: Buffer) => frames.push(data.toString()));
    await once(socket, 'open');
    const send = (message: object) => socket.send(JSON.stringify(message));
    send({ event: 'app_connection', nebix_session_token: key ?? null });
    return { socket, frames, send };
  };

  return { ask, connect, id: login?.user_id };
}
