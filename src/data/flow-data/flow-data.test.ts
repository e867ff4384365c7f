/*
 * Checks how flow reports become one measurement, and whether that is long and strong enough for a
 * zone.
 */
import { eventsToFlowData, isEnoughRunTime, meetsMinFlow, stationMinimumFlow } from './measurement';
import { expect, it } from 'vitest';
import type { FlowData } from '@/schema/watering';

/**
 * The volume is a tenth of the flow, so the expected volume shows which report it came from: 0.4
 * is that of 4 gpm.
 */
const report = (cycle_run_time_sec: number | undefined, flow_rate_gpm: number): FlowData => ({
  cycle_run_time_sec,
  flow_rate_gpm,
  cycle_volume_gal: flow_rate_gpm / 10,
});
const jnv = {
  id: 'd',
  hardware_version: 'JNV-0001',
  zones: [{ station: 1, flow_sensor_ids: [0, 1] }, { station: 2 }],
  flow_sensors: [
    { flow_sensor_id: 0, model: 'RW-100', k_value: 1, offset: 0 },
    { flow_sensor_id: 1, model: 'RW-75', k_value: 1, offset: 0 },
  ],
};

// Both ends of 15 to 25 seconds count: (2 + 3 + 4) / 3 = 3. Without times all reports with a
// volume count, so the 90 drops out. A missing time passes as long enough, a time of 0 doesn't.
it.each<[string, FlowData[], FlowData, enough: boolean, flows: boolean]>([
  [
    'the steady seconds',
    [report(10, 9), report(15, 2), report(20, 3), report(25, 4), report(30, 9)],
    { cycle_run_time_sec: 25, flow_rate_gpm: 3, cycle_volume_gal: 0.4 },
    true,
    true,
  ],
  [
    'every report without a time',
    [report(undefined, 1), report(undefined, 3), { flow_rate_gpm: 90 }],
    { flow_rate_gpm: 2, cycle_volume_gal: 0.3 },
    true,
    true,
  ],
  ['no report', [], { flow_rate_gpm: 0, cycle_volume_gal: 0 }, true, false],
  [
    'a test cut short',
    [report(8, 5)],
    { cycle_run_time_sec: 0, flow_rate_gpm: 0, cycle_volume_gal: 0 },
    false,
    false,
  ],
])('measures %s', (_what, reports, measured, enough, flows) => {
  const found = eventsToFlowData(reports);
  expect(found).toEqual(measured);
  expect([isEnoughRunTime(found), meetsMinFlow(jnv, 1, found)]).toEqual([enough, flows]);
});

it('expects of a zone what the most sensitive of its meters can measure', () => {
  // Zone 1 gets the lower minimum of its two meters, zone 2 without meters the general 0.2.
  expect([stationMinimumFlow(jnv, 1), stationMinimumFlow(jnv, 2)]).toEqual([0.5, 0.2]);
});
