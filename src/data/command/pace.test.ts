/*
 * Presses the water controls against a simulated garden, by cloud, by hub and by Bluetooth, and
 * measures how soon the app shows the result. The app's clock is held and moves with pass(), while
 * messages on this machine travel in real time through arrive(); a press is timed by switching
 * between the two. The presses share one timer and build on each other, so their order counts.
 * Names of slow presses and of those that ask too often are gathered for one check at the end.
 */
import { afterAll, afterEach, expect, it, vi } from 'vitest';
import { holdTime, pass } from '@/data/testing/time';
import { read, readDevice, write } from '@/db/core';
import {
  setBleSocket,
  startDeviceSession,
  startWithCloud,
  stopDeviceSession,
  switchDevice,
} from '@/data/active-device';
import { setRainDelay, startWatering, stopWatering, switchOn } from './water';
import { fetch } from '@/data/fetch';
import { isBleConnected } from '@/data/device';
import { mayBeWatering } from '@/data/water';
import { setLocale } from '@/locales/core';
import { setRunMode } from '@/data/device-settings/run-mode';
import { startApp } from '@/data/testing/app';
import { waterNow } from '@simulator/devices/watering';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());
afterEach(async () => {
  await stopDeviceSession();
  vi.useRealTimers();
});

vi.mock('@/lib/navigation');

/** What is on its way through this machine takes its real time, and none of the app's. */
async function arrive(isReached: () => boolean): Promise<void> {
  // Gives up quietly after five real seconds, so callers have to check the condition again
  // themselves. setImmediate lets the event loop handle sockets between two looks, which a loop of
  // settled promises would not.
  const latest = performance.now() + 5_000;
  while (!isReached() && performance.now() < latest) await new Promise(resolve => setImmediate(resolve));
}

/** A device acts within 0.2 seconds. */
const actsWithin = 0.3;

it.each([
  ['the cloud', 'front_garden'],
  ['its hub', 'balcony'],
  ['Bluetooth', 'front_garden'],
])(
  'a press reads as done as soon as the timer has done it, by %s, and costs one question',
  async (way, id) => {
    vi.spyOn(console, 'log').mockReturnValue();
    simulator.reset();
    holdTime(simulator.clock.now());
    setLocale('en_US');
    await startApp(simulator);
    write('system.os', 'android');
    startDeviceSession();
    await fetch('devices');
    void startWithCloud();
    void switchDevice(readDevice(id));
    await pass(simulator, 5);
    const timer = simulator.device(id);
    const isByBluetooth = way === 'Bluetooth';
    // A refused link is swallowed here and shows up in the expectation below instead. For the
    // other ways the fault keeps the timer out of Bluetooth's reach, or the press could go that
    // way unnoticed.
    if (isByBluetooth) void setBleSocket(readDevice(id)).catch(() => {});
    else simulator.faults.add({ device: timer.mac, fault: 'outOfReach' });
    await pass(simulator, 20);
    expect(isBleConnected(readDevice(id))).toBe(isByBluetooth);

    const water = () => startWatering(id, [{ station: 1, run_time: 10 }]);
    const runProgram = () => waterNow(timer, [{ program: 'a', stations: [{ station: 1, run_time: 10 }] }]);
    // Of the end of a program real timers say no more than that it is complete.
    const say = timer.say.bind(timer);
    // say was bound before this spy takes its place, so handing an event on does not call the spy
    // again.
    vi.spyOn(timer, 'say').mockImplementation(event => event.event !== 'device_idle' && say(event));
    const rests = () => !mayBeWatering(id);
    const status = () => readDevice(id).status;
    const presses: readonly (readonly [string, () => Promise<unknown>, isShown: () => boolean])[] = [
      ['water', water, () => mayBeWatering(id)],
      ['stop', () => stopWatering(id), rests],
      ['water again', water, () => mayBeWatering(id)],
      ['stop again', () => stopWatering(id), rests],
      ['stop a program', () => stopWatering(id), rests],
      ['off', () => setRunMode(id, 'off'), () => status()?.run_mode === 'off'],
      ['on', () => switchOn(id), () => status()?.run_mode === 'auto'],
      ['rain delay', () => setRainDelay(id, 24), () => status()?.rain_delay === 24],
    ];
    const slow: string[] = [];
    for (const [name, press, isShown] of presses) {
      if (name === 'stop a program') {
        runProgram();
        await pass(simulator, 40);
      }
      const heard = vi.spyOn(timer, 'hear');
      let isOver = false;
      void press().then(() => (isOver = true));
      const isDone = () => isOver && isShown() && read('common.modal-stack', []).length === 0;
      // Real time until the timer has heard the press, then 0.3 seconds of the app's, then real
      // time for the answer. An app that waited for a poll one second later would still be
      // unfinished here and count as slow.
      await arrive(() => heard.mock.calls.length > 0);
      await pass(simulator, actsWithin);
      await arrive(isDone);
      if (!isDone()) slow.push(name);
      // Eight more seconds bring out questions that come late; a second one adds an entry such as
      // 'water (2 questions)'.
      await pass(simulator, 8);
      const asked = heard.mock.calls.filter(([{ event }]) => event === 'get_device_status_info').length;
      if (asked > 1) slow.push(`${name} (${asked} questions)`);
      heard.mockRestore();
    }
    expect(slow).toEqual([]);
  },
);
