import type { ClockOptions } from './clock';
import type { Simulator } from './simulator';
import { WebSocket } from 'ws';
import { demoPassword } from './seed/people';
import { once } from 'node:events';
import { startSimulator } from './start';

/** A simulator that the app's own code finds when it runs in the same process; its clock stands still. */
export async function startForApp(clock: ClockOptions = {}) {
  const simulator = await startSimulator({ clock: { speed: 0, ...clock } });
  process.env.EXPO_PUBLIC_SIMULATOR_URL = simulator.url;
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
