/*
 * Drives watering commands against a simulated timer and checks what the app then believes: which
 * device it leads to, whether a command counts as done, and whether that matches the timer's own
 * state. Each test starts from a reset simulator, a held clock and the back garden as the active
 * device. Where a command may wait for an answer, it is begun without being awaited; `pass` then
 * lets simulated seconds go by, up to a limit or until a condition holds. Faults and replaced
 * methods of the timer delay, lose or swallow messages on the way.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { askedNow, doneByNow, isShownDone } from '@/data/command/asked';
import { clear, closeModal, read, readDevice, write } from '@/db/core';
import { holdTime, pass } from '@/data/testing/time';
import { note, wateringDeviceId } from '.';
import { restartApp, startApp } from '@/data/testing/app';
import { setRainDelay, skipZone, startWatering, stopWatering } from '@/data/command/water';
import { startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import { fetch } from '@/data/fetch';
import { runQuietly } from '@/data/command/run';
import { setLocale } from '@/locales/core';
import { trueNow } from '@/util/true-time';

/**
 * `vi.hoisted` runs before the static imports, so the simulator is up before the app's modules
 * load. That is also why its own import is a dynamic one inside the callback.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

const back = 'back_garden';
const timer = () => simulator.device(back);

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  // Read after the reset, so that the app's time and the simulator's clock begin at the same
  // instant.
  holdTime(simulator.clock.now());
  setLocale('en_US');
  await startApp(simulator);
  startDeviceSession();
  await fetch('devices');
  // Has to come after the fetch, which brings the device record that is read here.
  await switchDevice(readDevice(back));
});
afterEach(async () => {
  await stopDeviceSession();
  vi.useRealTimers();
});

/**
 * Serves both as a check and as the condition that lets `pass` end early.
 */
const isFailed = () => read('forms.manual-watering-status-modal.state.step') === 'failed';

it('leads to water that was asked for and never confirmed, also after a restart, until it must be over', async () => {
  // An hour's delay is far longer than the minutes that pass here, so no answer can confirm the
  // start. Calling `heal` lifts the fault.
  const heal = simulator.faults.add({ device: timer().mac, fault: 'answersLate', ms: 3_600_000 });
  void startWatering(back, [{ station: 1, run_time: 10 }]);
  await pass(simulator, 60, isFailed);
  closeModal();
  await pass(simulator, 120);
  expect([timer().state.run !== undefined, wateringDeviceId()]).toEqual([true, back]);

  // Only what outlives the restart can still lead to the garden, as the session ends and the
  // devices are fetched anew.
  await stopDeviceSession();
  await restartApp();
  startDeviceSession();
  await fetch('devices');
  expect(wateringDeviceId()).toBe(back);
  heal();
  void stopWatering(back);
  await pass(simulator, 10, () => wateringDeviceId() === undefined);
  expect([timer().state.run, wateringDeviceId()]).toEqual([undefined, undefined]);
});

// Each row gives the seconds between start and stop, and the zones to start after the stop. With
// `[]` the water must stay off; with `[2]` zone 2 must still be running at the end.
it.each([
  ['water off that people have stopped', 0, []],
  ['the next zone on when the first had its time', 60, [2]],
])(
  'over Bluetooth, keeps %s, also when the cloud brings its copies only then',
  async (_what, seconds, next) => {
    // Bound before the spy replaces the method; otherwise the replacement would end up calling
    // itself.
    const hear = timer().hear.bind(timer());
    vi.spyOn(timer(), 'hear').mockImplementation((command, link) => {
      // A command with a `device_id` counts as the cloud's copy and reaches the timer 15 s late.
      // `isDone` waits 12 s at most, so a command that is done by then was not waiting for that
      // copy.
      const isFromCloud = 'device_id' in command;
      simulator.clock.after(isFromCloud ? 15_000 : 0, () => hear(command, link));
    });
    // Gives undefined if the command has not settled after 12 s, which fails `toBe(true)` just as
    // a false outcome does.
    const isDone = async (pressed: Promise<boolean>) => {
      let done: boolean | undefined;
      void pressed.then(outcome => (done = outcome));
      await pass(simulator, 12, () => done !== undefined);
      return done;
    };
    expect(await isDone(startWatering(back, [{ station: 1, run_time: 10 }]))).toBe(true);
    await pass(simulator, seconds);
    expect(await isDone(stopWatering(back))).toBe(true);
    for (const station of next)
      expect(await isDone(startWatering(back, [{ station, run_time: 10 }]))).toBe(true);
    // Twice the 15 s delay, so the late copies have all arrived. A late "start" must not turn the
    // water on again, nor a late "stop" end zone 2.
    await pass(simulator, 30);
    expect(timer().state.run !== undefined).toBe(next.length > 0);
  },
);

it('takes no other news for the end of water that was never confirmed, and has not heard “Stop”', async () => {
  const { mac } = timer();
  simulator.faults.add({ device: mac, fault: 'outOfReach' });
  const heal = simulator.faults.add({ device: mac, fault: 'answersLate', ms: 3_600_000 });
  void startWatering(back, [{ station: 1, run_time: 10 }]);
  await pass(simulator, 60, isFailed);
  closeModal();
  heal();
  // From here on the timer does not hear "Stop". Despite its name, `hear` is the function that
  // lifts this fault.
  const hear = simulator.faults.add({ device: mac, fault: 'silent' });
  let isStopped = false;
  void stopWatering(back).then(isDone => (isStopped = isDone));
  await pass(simulator, 60, isFailed);
  // News from the same device, but about the rain delay. It must not settle the waiting stop: the
  // timer still runs, the form still shows the failure, and `isStopped` stays false.
  simulator.sockets.tell(simulator.tables.devices.find(back)!, { event: 'rain_delay', delay: 24 });
  await pass(simulator, 1);
  expect([timer().state.run !== undefined, isFailed(), isStopped]).toEqual([true, true, false]);
  // The timer says itself that it is over.
  hear();
  // The stop is obeyed at the timer itself, and its report settles the promise from
  // `stopWatering`, although the form had already failed.
  timer().obey({ event: 'stop_watering' });
  await pass(simulator, 20, () => isStopped);
  expect(isStopped).toBe(true);
});

it('takes no news of running water for an “Off” that the timer never heard', async () => {
  const { programs } = timer().state;
  // Three zones of one minute make a run of 180 s. At most 50 + 60 = 110 s go by, so the program
  // is still running at the end, and the change to zone 2 falls into the wait for "Off".
  const run_times = [1, 2, 3].map(station => ({ station, run_time: 1 }));
  timer().change({ programs: { ...programs, a: { ...programs['a']!, run_times } } });
  timer().obey({ event: 'change_mode', mode: 'manual', program: 'a' });
  await pass(simulator, 50);
  // The timer now ignores whatever it is sent, while its program runs on and goes on reporting.
  vi.spyOn(timer(), 'hear').mockReturnValue();
  let isOff: unknown;
  void runQuietly(back, { event: 'change_mode', mode: 'off' }).then(outcome => (isOff = outcome));
  await pass(simulator, 60, () => isOff !== undefined);
  expect([timer().state.run?.program, isOff]).toEqual(['a', false]);
});

// The third value is how many answers get lost in a row.
it.each([
  ['skips a zone', [1, 2], 2, () => skipZone(back)],
  ['sets a rain delay', [], 1, () => setRainDelay(back, 24)],
] as const)(
  'asks the device soon where somebody %s and the answer gets lost',
  async (_case, stations, times, act) => {
    void startWatering(
      back,
      stations.map(station => ({ station, run_time: 5 })),
    );
    await pass(simulator, 40);
    simulator.faults.add({ device: timer().mac, fault: 'outOfReach' });
    simulator.faults.add({ device: timer().mac, fault: 'losesNextAnswer', times });
    let isDone = false;
    void act().then(() => (isDone = true));
    // Well short of the 20 s that people would wait without the question.
    await pass(simulator, 8);
    // An answer takes its real time. Without the question people would wait for 20 s.
    await vi.waitFor(() => expect(isDone).toBe(true), { timeout: 10_000 });
  },
);

it('shows a rain delay again soon when a status from before it comes late', async () => {
  const paused = () => readDevice(back).status?.rain_delay;
  // Only the first answer is late. The status asked for at 0 s still says 0 and arrives at about 9
  // s, after the delay of 24 was set at 1 s. So the app shows 24, then 0, and must be back at 24
  // within 3 s.
  simulator.faults.add({ device: timer().mac, fault: 'answersLate', ms: 9_000, times: 1 });
  timer().obey({ event: 'get_device_status_info' });
  await pass(simulator, 1);
  void setRainDelay(back, 24);
  await pass(simulator, 2);
  expect(paused()).toBe(24);
  await pass(simulator, 15, () => paused() === 0);
  expect(paused()).toBe(0);
  await pass(simulator, 3);
  expect(paused()).toBe(24);
});

it('takes “Water now” for three zones for done once each of them has watered since', async () => {
  const stations = [1, 2, 3].map(station => ({ station, run_time: 1 }));
  // Asked once, before both rounds, so that the watering of both counts as having happened since.
  const asked = askedNow(back, { event: 'change_mode', mode: 'manual', stations });
  const isDone = async () => {
    let answer: boolean | undefined;
    // `doneByNow` gives undefined when the water does not show the command as done; that becomes
    // false here. An `answer` that is still undefined means it never settled.
    void doneByNow(asked, new AbortController().signal).then(shown => (answer = shown !== undefined));
    await pass(simulator, 20, () => answer !== undefined);
    return answer;
  };
  const answers: unknown[] = [];
  // Somebody else waters one of them first.
  for (const others of [stations.slice(0, 1), stations.slice(1)]) {
    timer().obey({ event: 'change_mode', mode: 'manual', stations: others });
    await pass(simulator, 300, () => timer().state.run === undefined && timer().state.watered.length > 0);
    answers.push(await isDone());
  }
  expect(answers).toEqual([false, true]);
});

it('takes no report from before a command for its answer', () => {
  const asked = askedNow(back, { event: 'stop_watering' });
  // Both reports say the same of the water and differ only in their time: 4 s before the command,
  // or half a second after it.
  const toldAt = (ms: number) => ({
    watering_status: null,
    status_updated_at: new Date(asked.at + ms).toISOString(),
  });
  expect([-4_000, 500].map(ms => isShownDone(asked, toldAt(ms)))).toEqual([false, true]);
});

it('leads professionals to the garden at hand and to water of their own, not to every program that runs', () => {
  // Names no program, and nothing here has noted a start of it.
  const isRunning = { watering_status: { current_station: 1, stations: [{ station: 1, run_time: 20 }] } };
  const front = 'front_garden';
  write(['records', 'devices', front, 'status'], isRunning);
  expect(wateringDeviceId()).toBe(front);
  write('system.variant', 'pro');
  expect(wateringDeviceId()).toBeUndefined();
  // The noted start, good for another minute, makes the run in the front garden count as their
  // own.
  note(front, { kind: 'start', wanted: [1], until: trueNow() + 60_000 });
  expect(wateringDeviceId()).toBe(front);
  write(['records', 'devices', back, 'status'], isRunning);
  // With both running, the active garden comes first. Given that garden's id, the call answers
  // with the other one.
  expect([wateringDeviceId(), wateringDeviceId(back)]).toEqual([back, front]);
  // Put back so that later tests do not run as "pro".
  clear('system.variant');
});
