/*
 * Lets people test zones, leave, stop and lose the connection, and checks that the water they
 * asked for ends while that of others runs on. Two views are compared: `runNow` is what the
 * simulated timer does, `mayStop` what the app believes. Calls on `tests` are started without
 * awaiting them on the spot, because held time moves on in `pass` and their promises need it. One
 * simulator and one `DeviceTests` serve all the tests, so each begins with a reset and a fresh
 * screen that holds the tests.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { closeModal, read, readDevice } from '@/db/core';
import { commandModal, tryAgain } from '@/data/command/dialog';
import { flowTestMinutes, measureFlow, noteCupTest } from '.';
import { holdTime, pass } from '@/data/testing/time';
import { startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import { startWatering, stopWatering } from '@/data/command/water';
import type { DeviceEvent } from '@/lib/protocol/events';
import { fetch } from '@/data/fetch';
import { mayBeWatering } from '@/data/water';
import { metaWateringStatus } from '@/data/watering-status';
import { setLocale } from '@/locales/core';
import { startApp } from '@/data/testing/app';
import { testsOn } from './tests';
import { waterNow } from '@simulator/devices/watering';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const zone = { device_id: 'back_garden', station: 2 };
/**
 * `testsOn` hands out the same object for this id each time, so its private marks outlive a single
 * test unless they are ended.
 */
const tests = testsOn(zone.device_id);
const runNow = () => simulator.device(zone.device_id).state.run;
const mayStop = () => mayBeWatering(zone.device_id);

let screen = new AbortController();

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  holdTime(simulator.clock.now());
  setLocale('en_US');
  await startApp(simulator);
  startDeviceSession();
  await fetch('devices');
  await switchDevice(readDevice(zone.device_id));
  screen = new AbortController();
  tests.hold(screen.signal);
});
afterEach(async () => {
  // When the last holder lets go and no zone is open, the following ends and the marks are
  // cleared.
  screen.abort();
  await stopDeviceSession();
  vi.useRealTimers();
});

/** What people test, and what waits for it besides. */
const kinds = {
  'one zone': () => tests.test(zone.station, 2),
  'all zones': () => tests.queue([1, 2, 3, 4], 1),
  'the measuring cups': async () => (await tests.test(zone.station, 5)) && noteCupTest(zone, 5),
  'the flow': async () =>
    (await tests.test(zone.station, flowTestMinutes)) &&
    measureFlow(zone, screen.signal, () => {}).catch(() => 0),
};

const troubles = {
  'all is well': undefined,
  'answers come late': { fault: 'answersLate', ms: 8_000 },
  'an answer gets lost': { fault: 'losesNextAnswer' },
  'the timer hears nothing for a while': { fault: 'silent', ms: 4_000 },
} as const;

/** In which second people leave. */
const moments = [0, 0.1, 0.3, 1, 12];

/**
 * 4 kinds, 4 troubles and 5 moments make 80 cases.
 */
const cases = Object.entries(kinds).flatMap(([kind, begin]) =>
  Object.entries(troubles).flatMap(([trouble, fault]) =>
    moments.map(second => ({ kind, begin, trouble, fault, second })),
  ),
);

it.each(cases)(
  'the test of $kind ends when people leave after $second s, and $trouble',
  async ({ begin, fault, second }) => {
    const { mac } = simulator.device(zone.device_id);
    if (fault !== undefined) {
      const heal = simulator.faults.add({ device: mac, ...fault });
      // Held time drives this too. 20 seconds outlast both timed faults, of 8 and 4 seconds.
      setTimeout(heal, 20_000);
    }
    void begin();
    await pass(simulator, second);
    // Leaving comes before the abort: `leave` looks at `#hasBegun`, which is cleared when the last
    // holder goes and no zone is open.
    void tests.leave();
    screen.abort();
    await pass(simulator, 60, () => runNow() === undefined && !mayStop());
    // The timer said nothing, and people read that: they try again.
    if (read('forms.manual-watering-status-modal.state.step') === 'failed') tryAgain();
    // 30 more seconds show that nothing late turns the water on again.
    await pass(simulator, 30);
    expect([runNow(), mayStop()]).toEqual([undefined, false]);
  },
);

/**
 * Sends news in the timer's name without a change to what it does, so the two can contradict each
 * other.
 */
const tell = (news: DeviceEvent) =>
  simulator.sockets.tell(simulator.tables.devices.find(zone.device_id)!, news);

it('water that runs can be stopped though news of the end before it come late', async () => {
  void tests.queue([1], 1);
  await pass(simulator, 5);
  void tests.stop();
  await pass(simulator, 2);
  void tests.queue([1, 2, 3, 4], 1);
  await pass(simulator, 2);
  const late = [
    { event: 'change_mode', mode: 'auto' },
    { event: 'watering_complete' },
    { event: 'device_idle' },
  ] as const;
  // These belong to the run stopped before. If one were taken for the end of the new run,
  // `mayStop` would turn false while water flows.
  for (const news of late) {
    tell(news);
    await pass(simulator, 0.2);
    expect([runNow() !== undefined, mayStop()]).toEqual([true, true]);
  }
  await pass(simulator, 3);
  expect(Object.values(tests.now.entries).map(({ status }) => status)).not.toContain('stopped');
  expect(metaWateringStatus(readDevice(zone.device_id)).isWatering).toBe(true);
  void tests.leave();
  await pass(simulator, 10);
  expect([runNow(), mayStop()]).toEqual([undefined, false]);
});

it('a test ends when people leave also where the network kept back its start, and a question came along with it', async () => {
  const timer = simulator.device(zone.device_id);
  const hear = timer.hear.bind(timer);
  const kept: (() => void)[] = [];
  // Messages are kept, not dropped. `hear` was bound before the spy took its place, so it still
  // reaches the real method, and they can be delivered later in their order.
  const held = vi.spyOn(timer, 'hear').mockImplementation((...heard) => void kept.push(() => hear(...heard)));
  void tests.test(zone.station, 5);
  await pass(simulator, 8);
  held.mockRestore();
  for (const arrive of kept) arrive();
  await pass(simulator, 30);
  expect(runNow()?.stations).toEqual([{ station: zone.station, run_time: 5 }]);
  void tests.leave();
  await pass(simulator, 10);
  expect([runNow(), mayStop()]).toEqual([undefined, false]);
});

it.each([false, true])('a timer out of reach can be stopped only if it waters (%s)', async waters => {
  const { mac } = simulator.device(zone.device_id);
  if (waters) void tests.test(1, 5);
  await pass(simulator, 5);
  for (const fault of ['outOfReach', 'offline'] as const) simulator.faults.add({ device: mac, fault, ms: 0 });
  await pass(simulator, 1);
  await fetch('device', zone.device_id);
  expect(readDevice(zone.device_id).is_connected).toBe(false);
  let isOver = false;
  void tests.test(zone.station, 1).then(() => (isOver = true));
  await pass(simulator, 90, () => isOver);
  // Without earlier water, the start that never arrived must not leave the app believing in any.
  // With zone 1 turned on before, the water may go on unseen, so stopping has to stay possible.
  expect([isOver, mayStop()]).toEqual([true, waters]);
});

it('a program that waters a zone runs on when people leave the zone whose test they have stopped', async () => {
  void tests.test(zone.station, 5);
  await pass(simulator, 40);
  void tests.stop();
  await pass(simulator, 5);
  expect(runNow()).toBeUndefined();
  const program = { program: 'a', stations: [1, 2, 3].map(station => ({ station, run_time: 5 })) };
  waterNow(simulator.device(zone.device_id), [program]);
  const isTesting = () => tests.now.entries[zone.station]?.status === 'testing';
  // Zone 1 comes first with 5 minutes, or 300 seconds, so zone 2 gets its turn within 400. Its
  // entry then says `testing` though nobody asked for this run here.
  await pass(simulator, 400, isTesting);
  expect(isTesting()).toBe(true);
  // Going by the status alone, this would stop the program. `#hasBegun` went false once the
  // stopped water was over, and only `#send` sets it again, so `leave` returns at once.
  void tests.leave();
  await pass(simulator, 10);
  expect(runNow()).toMatchObject({ program: 'a' });
  expect(mayStop()).toBe(true);
});

it('who leaves a test that they have just stopped ends no water that others turn on since', async () => {
  for (const station of [1, zone.station]) {
    void tests.test(station, 5);
    await pass(simulator, 5);
  }
  let isStopped = false;
  void tests.stop().then(() => (isStopped = true));
  await pass(simulator, 5, () => isStopped);
  expect(mayStop()).toBe(false);
  const stations = [{ station: 5, run_time: 20 }];
  simulator.device(zone.device_id).obey({ event: 'change_mode', mode: 'manual', stations });
  // No time passes between the foreign water and the leaving, so the app gets no second in between
  // to sort out whose it is.
  void tests.leave();
  await pass(simulator, 10);
  expect(runNow()?.stations).toEqual(stations);
  void stopWatering(zone.device_id);
  await pass(simulator, 10);
});

it.each([
  ['another zone in the test', () => tests.test(1, 5)],
  ['a zone at home', () => startWatering(zone.device_id, [{ station: 5, run_time: 20 }])],
])('a test still ends when people leave though %s was never heard of', async (_what, change) => {
  const { mac } = simulator.device(zone.device_id);
  void tests.test(zone.station, 5);
  await pass(simulator, 10);
  const faults = ['outOfReach', 'silent'] as const;
  const heals = faults.map(fault => simulator.faults.add({ device: mac, fault, ms: 0 }));
  void change();
  await pass(simulator, 60, () => read('forms.manual-watering-status-modal.state.step') === 'failed');
  closeModal(commandModal);
  for (const heal of heals) heal();
  await pass(simulator, 3);
  // The change never arrived, so the timer still waters by the first order. That a later request
  // failed must not make `leave` forget this water.
  expect(runNow()?.stations).toEqual([{ station: zone.station, run_time: 5 }]);
  void tests.leave();
  await pass(simulator, 20);
  expect(runNow()).toBeUndefined();
});

it.each([
  ['was tested before', () => tests.test(zone.station, 1)],
  ['was not tested', () => undefined],
])('water that people turned on at home runs on when they leave a zone that %s', async (_when, begin) => {
  void begin();
  await pass(simulator, 90);
  expect([runNow(), mayStop()]).toEqual([undefined, false]);
  // This goes past `DeviceTests`, so `#hasBegun` stays false. The zone is the same as that of the
  // test, so the station alone cannot tell whose water it is.
  void startWatering(zone.device_id, [{ station: zone.station, run_time: 20 }]);
  await pass(simulator, 10);
  void tests.leave();
  await pass(simulator, 10);
  expect(runNow()?.stations).toEqual([{ station: zone.station, run_time: 20 }]);
  void stopWatering(zone.device_id);
  await pass(simulator, 10);
});
