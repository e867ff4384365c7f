import type { Phone } from './phone';
import type { Simulator } from '@simulator/simulator';
import { vi } from 'vitest';

/** How the air is between a phone and the cloud. */
export interface Air {
  isThere: boolean;
  /** What happens to the answers that come next: each is either lost, or so much late. */
  answers: ('lost' | number)[];
  /** How long whatever leaves at this moment is under way, each way. */
  delay: () => number;
  /** Hears of each request as it reaches the cloud. */
  note: (method: string, url: URL, body: unknown) => void;
}

const airs = new Map<string, Air>();

/** The air around the phone of that name, which is fine at first. */
export function newAir(name: string): Air {
  const air: Air = { isThere: true, answers: [], delay: () => 0, note: () => {} };
  airs.set(name, air);
  return air;
}

const later = (ms: number) => new Promise<void>(resolve => void setTimeout(resolve, ms));

const reach = globalThis.fetch;

/** The phones of a test share this machine's way to the cloud, and each has an air of its own in it. */
export function shareAir(): void {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (asked, init) => {
    const url = new URL(asked instanceof Request ? asked.url : asked);
    const air = airs.get(url.username) ?? newAir(url.username);
    url.username = '';
    const lost = () => new TypeError('Network request failed');
    const getThrough = async () => {
      const ms = air.delay();
      if (ms > 0) await later(ms);
      if (!air.isThere) throw lost();
    };
    await getThrough();
    air.note(init?.method ?? 'GET', url, init?.body);
    const fate = air.answers.shift();
    const answer = await reach(url, init);
    if (typeof fate === 'number') await later(fate);
    if (fate === 'lost') throw lost();
    await getThrough();
    return answer;
  });
}

/** The phone that is imported next has this name. By it, in the address of the cloud, phones can be told apart. */
export const callNextPhone = (name: string, { url }: Simulator): void =>
  void (process.env.EXPO_PUBLIC_SIMULATOR_URL = url.replace('//', `//${name}@`));

/** Where the phone finds its live connection, or doesn't. */
export const socketIn = ({ isThere }: Air, { url }: Simulator): string =>
  isThere ? `${url.replace('http', 'ws')}/socket` : 'ws://127.0.0.1:1';

/** The phone is in a network or out of it from now on, and knows that. */
export function setNetwork(
  { db }: Pick<Phone, 'db'>,
  air: Air,
  simulator: Simulator,
  isThere: boolean,
): void {
  air.isThere = isThere;
  db.write('config.web-socket-url', socketIn(air, simulator));
  if (!isThere) simulator.sockets.closeAll();
  db.write('common.network-connected', isThere);
}

/** Lets whatever has arrived take effect, in so many turns; each takes no time, or some milliseconds. */
export async function silence(turns: number, ms?: number): Promise<void> {
  const turn = (resolve: () => void): unknown =>
    ms === undefined ? setImmediate(resolve) : setTimeout(resolve, ms);
  for (let count = 0; count < turns; count += 1) await new Promise<void>(resolve => void turn(resolve));
}
