/*
 * Checks who may give a device commands, with the app running against a simulated cloud and
 * garden. The large test crosses four people with four ways to reach the timer, changes their
 * right after the app has opened, and compares what the app answers with what the timer heard. The
 * smaller ones look at how long a known right counts: half a minute without asking, a day without
 * a network, and what a changed clock does to that. open() comes first in each test, because it
 * loads the right that the rest then ages or withdraws.
 */
import * as db from '@/db/core';
import { NotAllowed, mayStillControl } from '@/data/socket/rights';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setBleSocket, setWebsocket, startDeviceSession, stopDeviceSession } from '@/data/active-device';
import type { AnsweredCommand } from '@/lib/protocol/commands';
import { Trouble } from '@/data/networking/attempt';
import { askedNow } from '@/data/command/asked';
import { fetch } from '@/data/fetch';
import { lineTo } from '@/data/device-settings/network/line';
import { mayControl } from '@/data/device/access';
import { onAppStateChange } from '@/data/app-state';
import { sendEveryWay } from './every-way';
import { startApp } from '@/data/testing/app';
import { writeTo } from '@/data/socket/write';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const front = 'front_garden';
const record = () => db.readDevice(front);

const access = () => simulator.tables.device_authorizations;
const allow = (abilities: object) => access().merge('front_garden_neighbour', { abilities });
const end = () => access().removeWhere(({ id }) => id === 'front_garden_neighbour');
/**
 * The socket address changes before the sockets close, so a reconnect finds nobody listening. The
 * function that comes back lifts the fault on requests alone; the address stays as it is.
 */
const noNetwork = () => {
  db.write('config.web-socket-url', 'ws://127.0.0.1:1');
  simulator.sockets.closeAll();
  return simulator.faults.add({ path: '*', fault: 'dropsConnection' });
};
const nextDay = () => vi.setSystemTime(Date.now() + 25 * 3_600_000);

/** Who they are, and what becomes of their right once they have opened the app. */
const people = {
  'its owner': { email: 'demo@tavlo.test', change: () => {}, mayControl: true },
  'a guest': { email: 'kim@tavlo.test', change: () => {}, mayControl: true },
  'a former guest': { email: 'kim@tavlo.test', change: end, mayControl: false },
  'who may only look': {
    email: 'kim@tavlo.test',
    change: () => allow({ control_device: false }),
    mayControl: false,
  },
} as const;
type Person = keyof typeof people;

const offline = () => simulator.faults.add({ device: simulator.device(front).mac, fault: 'offline' });

/** How the device is reached, before their right changes and after. */
const ways: Readonly<
  Record<string, { readonly before?: () => unknown; readonly after?: (who: Person) => unknown }>
> = {
  'through the cloud': { before: () => setWebsocket() },
  'over a Bluetooth link that stands': { before: () => setBleSocket(record()) },
  'over a new Bluetooth link': { before: () => fetch('device', front).finally(offline) },
  'without a network': {
    // Others load their right once more before the network goes, so a withdrawn ability is known
    // to the phone. The former guest keeps the old right, which would still count offline; the 25
    // hours let it run out.
    after: async who => {
      offline();
      // Nobody tells their phone that the access has ended.
      if (who !== 'a former guest') await fetch('device_authorizations', front);
      noNetwork();
      if (who === 'a former guest') nextDay();
    },
  },
};

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
});
afterEach(async () => {
  vi.useRealTimers();
  await stopDeviceSession();
});

async function open(email: string): Promise<void> {
  await startApp(simulator, email);
  db.write('system.os', 'android');
  db.write('common.active-device-id', front);
  startDeviceSession();
  await Promise.all([fetch('device', front), fetch('device_authorizations', front)]);
}

/** Lets time run for the app and the garden until this is over, and gives what became of it. */
async function outcomeOf(work: Promise<unknown>): Promise<unknown> {
  // Stays undefined if the work has not ended after 400 rounds of 250 ms, 100 seconds of the app's
  // time. A failure becomes the value, so tests can compare it like a success.
  let outcome: unknown;
  work.then(
    () => (outcome = 'done'),
    failure => (outcome = failure),
  );
  for (let times = 0; times < 400 && outcome === undefined; times += 1) {
    await vi.advanceTimersByTimeAsync(250);
    simulator.clock.advance(200);
    await new Promise(resolve => setImmediate(() => setImmediate(resolve)));
  }
  return outcome;
}

const deeds: readonly AnsweredCommand[] = [
  { event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 5 }] },
  { event: 'rain_delay', delay: 24 },
  { event: 'change_mode', mode: 'off' },
];

const everybody = (Object.keys(people) as Person[]).flatMap(who =>
  Object.keys(ways).map(way => [way, who] as const),
);

it.for(everybody)('%s, %s can do what the owner allows, and always stop the water', async ([way, who]) => {
  const { email, change, mayControl: isAllowed } = people[who];
  // The order matters: a link that stands is made while the right still holds, then the right
  // changes, then the half minute passes, and `after` meets a phone whose knowledge is outdated.
  await open(email);
  await ways[way]?.before?.();
  change();
  // What the cloud has just told counts for half a minute.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: Date.now() + 31_000 });
  await ways[way]?.after?.(who);
  const timer = simulator.device(front);
  // The timer starts this run by itself, so that Stop has water to end also for those who could
  // not have started it.
  timer.obey({ event: 'change_mode', mode: 'manual', stations: [{ station: 2, run_time: 20 }] });
  const heard = vi.spyOn(timer, 'hear');
  const wanted = new AbortController().signal;
  const give = (command: AnsweredCommand) => outcomeOf(sendEveryWay(askedNow(front, command), wanted));

  expect([await give({ event: 'stop_watering' }), timer.state.run]).toEqual(['done', undefined]);
  for (const deed of deeds) {
    const outcome = await give(deed);
    expect(outcome).toEqual(isAllowed ? 'done' : expect.any(NotAllowed));
  }
  const setting = await outcomeOf(writeTo(front, { event: 'enable_debug_output', enabled: true }));
  expect(setting).toEqual(isAllowed ? 'done' : expect.any(NotAllowed));

  // Nor can they take it into another Wi-Fi.
  if (!isAllowed) expect(await outcomeOf(lineTo(front, wanted))).toEqual(expect.any(Trouble));

  // Who may only look tells the device nothing when they are linked to it, either.
  const told = new Set(
    heard.mock.calls.map(([{ event }]) => event).filter(event => !event.startsWith('get_')),
  );
  // change_mode occurs twice here and once in the set, which arrayContaining accepts. It also
  // passes over enable_debug_output, which the timer may have heard besides.
  const all = ['stop_watering', ...deeds.map(({ event }) => event)];
  if (isAllowed) expect([...told]).toEqual(expect.arrayContaining(all));
  else expect([...told]).toEqual(['stop_watering']);
});

it('keeps nobody waiting at each press for what the cloud has just told', async () => {
  await open('keeper@tavlo.test');
  const isAsked = async () => {
    simulator.requests = [];
    await mayStillControl(front);
    return simulator.requests.length > 0;
  };
  expect(await isAsked()).toBe(false);
  // 31 seconds outlast the half minute, so the next call asks. Its answer is fresh again and the
  // faked Date stands still, so the one after does not.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 31_000 });
  expect([await isAsked(), await isAsked()]).toEqual([true, false]);
});

it('lets a guest without internet into the garden for a day, and one of whom nothing is known not at all', async () => {
  await open('kim@tavlo.test');
  const backOnline = noNetwork();
  vi.useFakeTimers({ toFake: ['Date'] });
  // The access ends at the cloud once the phone is cut off, so the app cannot have heard of it.
  end();
  expect(await mayStillControl(front)).toBe(true);
  const heardAt = Date.now();
  nextDay();
  expect([await mayStillControl(front), mayControl(record())]).toEqual([false, false]);
  // Setting the clock back keeps nobody in.
  vi.setSystemTime(heardAt - 3 * 3_600_000);
  // Three hours before the answer was heard its age is negative, which a mere check for less than
  // a day would let pass.
  expect(mayControl(record())).toBe(false);
  backOnline();
  db.clear('records.device_authorizations');
  expect(mayControl(record())).toBe(false);
});

it('lets no former guest in who sets the clock back to the day of their visit, and every guest once it is right', async () => {
  await open('kim@tavlo.test');
  const backOnline = noNetwork();
  vi.useFakeTimers({ toFake: ['Date'] });
  const visitedAt = Date.now();
  nextDay();
  // People come to the app and leave it.
  for (const state of ['active', 'background'] as const) onAppStateChange(state);
  // One hour after the visit lies within the day, but the app has been opened at 25 hours, so the
  // clock has gone back by 24.
  vi.setSystemTime(visitedAt + 3_600_000);
  expect(mayControl(record())).toBe(false);
  // Sets the database up again as a start of the app does: the latest time seen has to outlast
  // that.
  await db.init('dev');
  db.write('records.devices', { [front]: { id: front, user_id: 'demo' } });
  expect(mayControl(record())).toBe(false);
  // The phone's clock was ahead for a while: the cloud says so.
  backOnline();
  await fetch('device_authorizations', front);
  expect(mayControl(record())).toBe(true);
  noNetwork();
  // Five minutes back are forgiven, unlike the 24 hours above.
  vi.setSystemTime(Date.now() - 5 * 60_000);
  expect(mayControl(record())).toBe(true);
});
