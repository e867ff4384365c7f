/*
 * Runs cup and flow tests of a zone against a simulated timer and checks the minutes and the flow
 * that the app ends up with. Time is held and moves on through the simulator, so a wait is started
 * first, seconds are passed, and only then is its promise awaited. One simulator serves all the
 * tests and is reset before each. A second timer, `front_garden`, makes noise that must not get
 * into the results.
 */
import type { AnsweredCommand, DeviceCommand } from '@/lib/protocol/commands';
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { cupTestMinutes, flowTestMinutes, measureFlow, noteCupTest } from '.';
import { holdTime, pass } from '@/data/testing/time';
import { startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import { fetch } from '@/data/fetch';
import { meetsMinFlow } from '@/data/flow-data';
import { readDevice } from '@/db/core';
import { sendConfirmed } from '@/data/command/confirmed';
import { startApp } from '@/data/testing/app';
import { waterStations } from '@/data/socket/build-commands';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const zone = { device_id: 'back_garden', station: 2 };
/** How long the zone waits for its pump. */
const pumpSeconds = 15;
const stop: DeviceCommand<'stop_watering'> = { event: 'stop_watering' };
const stationNow = (id: string) => readDevice(id).status?.watering_status?.current_station;

/** Has the timer do that, and ends once it has said so. */
async function tell(device_id: string, command: AnsweredCommand): Promise<void> {
  const confirmed = sendConfirmed(device_id, command);
  // The answer comes only as held time goes on, so awaiting `confirmed` before this would hang.
  await pass(simulator, 1);
  await confirmed;
}
const start = (minutes: number, { device_id, station } = zone) =>
  tell(device_id, waterStations([{ station, run_time: minutes }]));
const runs = () => stationNow(zone.device_id) === zone.station;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  holdTime(simulator.clock.now());
  await startApp(simulator);
  startDeviceSession();
  await fetch('devices');
  await switchDevice(readDevice(zone.device_id));
});
afterEach(async () => {
  await stopDeviceSession();
  vi.useRealTimers();
});

it.each([
  ['all of them', 60, 1],
  ['fewer when it is stopped early', 24, 0.4],
])('the minutes count that the zone really ran: %s', async (_, seconds, minutes) => {
  await start(1);
  const noted = noteCupTest(zone, 1);
  await pass(simulator, 2, runs);
  // Another timer that is watered and stopped meanwhile is none of this test's business.
  await start(1, { device_id: 'front_garden', station: 2 });
  await tell('front_garden', stop);
  // About 3 of the 15 seconds of pump delay are gone by now. For the early stop this passes 15 - 3
  // + 24 = 36 seconds, so that about 24 seconds of water flow, which is 24 / 60 = 0.4 minutes.
  await pass(simulator, pumpSeconds - 3 + seconds);
  if (seconds < 60) await tell(zone.device_id, stop);
  else await pass(simulator, 4);
  await noted;
  // One digit allows a difference under 0.05 minutes, or 3 seconds.
  expect(cupTestMinutes(zone)).toBeCloseTo(minutes, 1);
  expect(cupTestMinutes({ ...zone, station: 3 })).toBeUndefined();
});

it('the minutes count that the zone got while the phone was away', async () => {
  await start(5);
  let isNoted = false;
  void noteCupTest(zone, 5).then(() => (isNoted = true));
  await pass(simulator, 2, runs);
  simulator.sockets.closeAll();
  simulator.clock.advance((pumpSeconds + 120) * 1000);
  simulator.device(zone.device_id).obey(stop);
  // `followTest` takes a gap of over 5 seconds between two looks as time missed and asks the
  // cloud's watering events. Reckoned by the clock alone, these 10 idle minutes would count as all
  // 5 planned ones instead of the 2 that ran.
  simulator.clock.advance(600_000);
  vi.setSystemTime(simulator.clock.now());
  await pass(simulator, 60, () => isNoted);
  expect(cupTestMinutes(zone)).toBeCloseTo(2, 0);
});

it('the flow of a zone is measured from what its own timer reports', async () => {
  await start(flowTestMinutes);
  const latest = vi.fn<() => void>();
  const measured = measureFlow(zone, new AbortController().signal, latest);
  await pass(simulator, 2, runs);
  // A reading of 900 from the other timer lies far above the upper bound of 20 below, so it would
  // show if it were mixed in.
  simulator.sockets.tell(simulator.tables.devices.find('front_garden')!, {
    event: 'flow_sensor_state_changed',
    cycle_run_time_sec: 20,
    flow_rate_gpm: 900,
    cycle_volume_gal: 900,
  });
  await pass(simulator, pumpSeconds + 33);
  const flow = await measured;
  expect(flow.flow_rate_gpm).toBeGreaterThan(1);
  expect(flow.flow_rate_gpm).toBeLessThan(20);
  expect(latest).toHaveBeenCalled();
  expect(meetsMinFlow(readDevice(zone.device_id), 2, flow)).toBe(true);
});

it('nobody is told of a flow after leaving', async () => {
  await start(flowTestMinutes);
  const visit = new AbortController();
  const measured = measureFlow(zone, visit.signal, () => {});
  visit.abort(new Error('left'));
  await expect(measured).rejects.toThrow('left');
});
