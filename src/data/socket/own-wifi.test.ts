/*
 * Plays the app against a simulated timer and cloud, and holds what the app's records say against
 * the state inside the simulator. Before each test the simulator is reset, the app started, the
 * device session opened and the devices fetched, in that order. A test then picks its way to the
 * timer with `joinTimer` or `returnToCloud`, gives commands through `sendConfirmed`, and compares
 * both sides with `expectTruth`.
 */
import * as timer from '@/lib/tcp/rk41-gen1';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { isCloudConnected, isConnected } from '@/data/device';
import { startDeviceSession, stopDeviceSession } from '@/data/active-device';
import type { AnsweredCommand } from '@/lib/protocol/commands';
import { connect as connectCloud } from '@/lib/websocket/core';
import { fetch } from '@/data/fetch';
import { metaWateringStatus } from '@/data/watering-status';
import { read } from '@/db/core';
import { sendConfirmed } from '@/data/command/confirmed';
import { startApp } from '@/data/testing/app';
import { waterStations } from './build-commands';

/**
 * Hoisted above the imports, so that the simulator already runs when the app's modules are loaded.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const id = 'orchard';
const device = () => read(['records', 'devices', id])!;
const atDevice = () => simulator.device(id).state;

type Fault = Parameters<typeof simulator.faults.add>[0];
const suffer = (fault: Fault['fault']) =>
  simulator.faults.add({ device: simulator.device(id).mac, fault } as Fault);

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator, 'lou@tavlo.test');
  startDeviceSession();
  await fetch('devices');
});
afterEach(stopDeviceSession);

const isLinked = () => vi.waitFor(() => expect(timer.connectedDeviceId()).toBe(id));

/**
 * The fault has to come before the fetch: that is how the record learns that the cloud has lost
 * the device. Only then does the last check prove that the timer is reached by its own Wi-Fi
 * alone.
 */
async function joinTimer(): Promise<void> {
  suffer('offline');
  await fetch('device', id);
  simulator.ownWifi.join(simulator.device(id));
  await timer.connect();
  await isLinked();
  expect([isConnected(device()), isCloudConnected(device())]).toEqual([true, false]);
}

async function returnToCloud(): Promise<void> {
  await connectCloud();
  await fetch('device', id);
  expect(isCloudConnected(device())).toBe(true);
}

/** Gives the command, and lets the timer's time go on until the app knows that it is done. */
async function give(command: AnsweredCommand): Promise<void> {
  // Simulated time runs about ten times as fast as real time, 100 ms for each 10 ms. `finally`
  // stops it also when the command fails, or it would run on into the next test.
  const clock = setInterval(() => simulator.clock.advance(100), 10);
  await sendConfirmed(id, command).finally(() => clearInterval(clock));
}

const water = waterStations([{ station: 3, run_time: 10 }]);

/** The app shows what the timer does. */
async function expectTruth(): Promise<void> {
  // The timer's state is taken once, and only the app's side is tried again until it catches up.
  const { run, status } = atDevice();
  const running = { isWatering: true, currentStation: run?.steps[0]?.station, totalRuntime: 10 };
  await vi.waitFor(() => {
    expect(metaWateringStatus(device())).toMatchObject(run ? running : { isWatering: false });
    expect(device().status).toMatchObject({ run_mode: status.run_mode, rain_delay: status.rain_delay });
  });
}

it.each([
  ['its own Wi-Fi, without the cloud', joinTimer],
  ['the cloud', returnToCloud],
])('waters and stops a timer, and shows the truth of it, by way of %s', async (_way, reach) => {
  await reach();
  await give(water);
  expect(atDevice().run).toMatchObject({ program: 'manual', stations: [{ station: 3, run_time: 10 }] });
  await expectTruth();
  await give({ event: 'stop_watering' });
  expect(atDevice().run).toBeUndefined();
  await expectTruth();
  await give({ event: 'rain_delay', delay: 24 });
  expect(atDevice().status.rain_delay).toBe(24);
  await expectTruth();
});

it.each(['dropsLink', 'cutsFrame', 'losesNextAnswer'] as const)(
  'stops the water also when the timer %s',
  async fault => {
    await joinTimer();
    await give(water);
    // Comes after the watering is confirmed, so that the fault meets the stop command. `give` may
    // then resolve by a status that shows no run, where the answer itself is lost.
    suffer(fault);
    await give({ event: 'stop_watering' });
    expect(atDevice().run).toBeUndefined();
    await expectTruth();
    await isLinked();
  },
);

it('finds the timer again when the phone is back in its Wi-Fi', async () => {
  await joinTimer();
  simulator.ownWifi.join();
  await vi.waitFor(() => expect(isConnected(device())).toBe(false));
  // Nobody calls `timer.connect` again here: the link has to come back by itself.
  simulator.ownWifi.join(simulator.device(id));
  await isLinked();
});
