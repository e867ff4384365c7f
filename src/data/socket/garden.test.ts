/*
 * Runs the app's data layer against a simulated garden with a cloud and devices. One test follows
 * a run by hand from the command to the cloud's record of it; the others put the simulator into a
 * named state, fetch the device and look at what the app makes of it. App and simulator share one
 * notion of time, which moves only through `pass`.
 */
import { afterAll, afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { getRainDelay, isAsleep, isCloudConnected, isLowBattery } from '@/data/device';
import { startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { metaWateringStatus } from '@/data/watering-status';
import { read } from '@/db/core';
import { sendConfirmed } from '@/data/command/confirmed';
import { showState } from '@simulator/devices/states';
import { startApp } from '@/data/testing/app';
import { waterStations } from './build-commands';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const device = (id: string) => read(['records', 'devices', id])!;
const front = 'front_garden';
const running = () => metaWateringStatus(device(front));

/** Lets time pass, here and at the devices. */
function pass(seconds: number): void {
  // The simulator's clock leads and the app's date is set from it. Moving only one of them would
  // falsify elapsed and remaining times.
  simulator.clock.advance(seconds * 1000);
  vi.setSystemTime(simulator.clock.now());
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  // Only `Date` is faked. Real timers must go on, since `vi.waitFor` is used to wait for what
  // comes over the sockets.
  vi.useFakeTimers({ toFake: ['Date'], now: simulator.clock.now() });
  await startApp(simulator);
});
afterEach(async () => {
  await stopDeviceSession();
  vi.useRealTimers();
});

it('waters zone 3 for as long as it was asked to, and shows how it goes on and ends', async () => {
  startDeviceSession();
  await fetch('devices');
  await switchDevice(device(front));
  // Not awaited yet: the clock still has to move by a second while the confirmation is pending.
  const confirmed = sendConfirmed(front, waterStations([{ station: 3, run_time: 10 }]));
  await vi.waitFor(() => expect(simulator.sockets.heard.at(-1)?.event).toBe('change_mode'));
  pass(1);
  expect(await confirmed).toMatchObject({ event: 'change_mode', device_id: front });
  await vi.waitFor(() => expect(running()).toMatchObject({ currentStation: 3, totalRuntime: 10 }));
  // With the second before, 240 seconds have passed, which are the 4 minutes expected below.
  // `closeTo(4, 1)` allows less than 0.05 minutes, or 3 seconds, either way.
  pass(239);
  expect(running()).toMatchObject({ stationElapsedMins: expect.closeTo(4, 1) });
  // Now 601 seconds have passed, one more than the 10 minutes asked for.
  pass(361);
  await vi.waitFor(() =>
    expect(device(front).status).toMatchObject({ run_mode: 'auto', watering_status: null }),
  );
  await fetch('watering_events', front);
  const runs = Object.values(read('records.watering_events', {})).flatMap(
    ({ irrigation = [] }) => irrigation,
  );
  expect(runs).toContainEqual(expect.objectContaining({ program: 'manual', station: 3, run_time: 10 }));
});

describe('the garden can be shown', () => {
  const delay = ({ status, ...rest }: DeviceRecord) => [
    getRainDelay({ status, ...rest }),
    status?.rain_delay_cause,
    status?.rain_delay_weather_type,
  ];
  // Each row names a state, how to read it from the device and what is to be seen. States are
  // shown 30 seconds in, hence the 0.5 minutes in two of the rows.
  it.each([
    ['scheduled', running, { isWatering: false }],
    ['watering', running, { currentStation: 1, stationElapsedMins: 0.5, totalRuntime: 24 }],
    ['watering-by-hand', running, { currentStation: 3, totalRuntime: 20 }],
    ['pump-delay', metaWateringStatus, { inPumpDelay: true, minsRemainingThisDelay: 0.5 }],
    ['rain-hold', metaWateringStatus, { inRainSensorDelay: true, currentStation: 4 }],
    ['rain-delay', delay, [24, 'manual', undefined]],
    ['rain-ahead', delay, [24, 'auto', 'rain']],
    ['wind-ahead', delay, [24, 'auto', 'wind']],
    ['frost-ahead', delay, [24, 'auto', 'freeze']],
    ['switched-off', ({ status }: DeviceRecord) => status?.run_mode, 'off'],
    ['offline', isCloudConnected, false],
    ['sleeping', isAsleep, true],
    ['low-battery', isLowBattery, true],
    ['fault', ({ status }: DeviceRecord) => status?.alerts, [{ alert: 'station_fault', stations: [4] }]],
    ['flood-alarm', ({ status }: DeviceRecord) => status?.flood_alarm_status, 'alarm'],
  ] as const)('%s', async (state, see: (shown: DeviceRecord) => unknown, expected: unknown) => {
    const id = showState(simulator, state, { second: 30 }) ?? '';
    await fetch('device', id);
    const seen = see(device(id));
    // Objects and lists need only contain what the row names, while plain values must be
    // identical.
    if (typeof expected === 'object') expect(seen).toMatchObject(expected as object);
    else expect(seen).toBe(expected);
  });

  it('without any device', async () => {
    showState(simulator, 'no-device');
    expect(await fetch('devices')).toEqual({});
  });
});
