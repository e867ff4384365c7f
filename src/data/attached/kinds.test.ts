/*
 * Runs the functions for attached things on one small garden and compares whole results, so that a
 * change in an unrelated field shows up as well. Where toBe is used, a function with nothing to do
 * must hand back the very object it was given.
 */
import { expect, it } from 'vitest';
import {
  sensorsInTheWay,
  withDelay,
  withMeter,
  withStations,
  without,
  withoutIdleMeter,
  withoutIdlePumps,
  withoutMeter,
} from './kinds';

const garden = {
  zones: [
    { station: 1, pump_ids: [0], rain_sensor_ids: [0, 1], flow_sensor_ids: [2] },
    { station: 2, pump_ids: [0, 1], rain_sensor_ids: [0], flow_sensor_ids: [0, 2] },
    { station: 3 },
  ],
  pumps: [
    { pump_id: 0, pump_start_delay_sec: 40, pump_interzone_delay_sec: 8 },
    { pump_id: 1, pump_start_delay_sec: 90 },
  ],
  flow_sensors: [0, 2].map(flow_sensor_id => ({ flow_sensor_id, k_value: 1, offset: 0 })),
};

it('a pump keeps the delays that people have set for as long as it has a zone, and a new one gets the usual', () => {
  // Pump 1 loses station 2 and then gets station 3. In between it has no zone, yet its entry with
  // 90 seconds stays, because withStations only adds pump entries.
  const moved = withStations(withStations(garden, 'pump', 1, []), 'pump', 1, [3]);
  expect(withoutIdlePumps(moved).pumps).toEqual(garden.pumps);
  expect(withoutIdlePumps(withStations(garden, 'pump', 1, [])).pumps).toEqual([garden.pumps[0]]);
  const idle = withStations(garden, 'pump', 1, []);
  // Compared with itself the garden has lost no pump: pump 1 was idle before, too.
  expect(withoutIdlePumps(idle, idle)).toBe(idle);
  // Only pump 0 is attached here, but zone 2 still names pump 1, so both lack an entry and get
  // one.
  expect(withStations({ ...garden, pumps: [] }, 'pump', 0, [1]).pumps).toEqual([
    { pump_id: 0, pump_start_delay_sec: 15 },
    { pump_id: 1, pump_start_delay_sec: 15 },
  ]);
  expect(withDelay(garden, 0, 'pump_start_delay_sec', 0).pumps[0]).toEqual({
    pump_id: 0,
    pump_start_delay_sec: 0,
    pump_interzone_delay_sec: 8,
  });
});

it('a zone waits for one rain sensor, unless it had several', () => {
  const inTheWay = [0, 1].map(id => garden.zones.map(zone => sensorsInTheWay(zone, 'rain-sensor', id)));
  expect(inTheWay).toEqual([
    [[], [], []],
    [[], [0], []],
  ]);
});

it('what is taken away leaves no trace in any zone, and all else as it was', () => {
  const [first, second, third] = garden.zones;
  // The third zone has no lists of ids and must not gain empty ones: withIds takes a missing list
  // for an empty one.
  expect(withoutMeter(garden, 2)).toEqual({
    ...garden,
    flow_sensors: [garden.flow_sensors[0]],
    zones: [{ ...first, flow_sensor_ids: [] }, { ...second, flow_sensor_ids: [0] }, third],
  });
  expect(without(garden, 'pump')).toEqual({
    ...garden,
    pumps: [],
    zones: [{ ...first, pump_ids: [] }, { ...second, pump_ids: [] }, third],
  });
});

it('a flow meter is there once it has a zone', () => {
  const meter = { flow_sensor_id: 1, k_value: 1, offset: 0 };
  const added = withMeter(garden, meter);
  expect(withoutIdleMeter(added, 1)).toEqual(garden);
  const used = withStations(added, 'flow-meter', 1, [3]);
  expect(withoutIdleMeter(used, 1)).toBe(used);
});
