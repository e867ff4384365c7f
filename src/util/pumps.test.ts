/*
 * Puts one made-up device through the pump functions, from a zone with a single pump to a station
 * that has no zone.
 */
import { expect, it } from 'vitest';
import { getPumpRuntimesForStations, isPumpOnForStation, stationHasPump, stationHasPumpDelay } from './pumps';

const device = {
  pumps: [
    { pump_id: 0, pump_start_delay_sec: 90, pump_interzone_delay_sec: 30, max_run_till_recharge_sec: 900 },
    { pump_id: 1, pump_start_delay_sec: 300 },
    { pump_id: 2 },
  ],
  zones: [
    { station: 1, pump_ids: [0] },
    { station: 2, pump_ids: [2, 0, 1] },
    { station: 3, pump_ids: [2, 9] },
    { station: 4 },
  ],
};

// The zones wait 120, 300, 0 and 0 seconds: 420 / 60 is 7. The recharge limit is no part of a
// delay.
it('adds up how long pumps keep zones waiting: for each zone its slowest pump', () => {
  expect(getPumpRuntimesForStations(device)).toBe(7);
  expect(getPumpRuntimesForStations({})).toBe(0);
});

// Station 3 has pumps but no delay, as pump 2 names none and pump 9 is unknown.
it.each([
  [1, true, true, false],
  [2, true, true, true],
  [3, true, false, false],
  [4, false, false, false],
  [5, false, false, false],
])('knows the pumps of station %i', (station, hasPump, hasDelay, runsPump1) => {
  expect([
    stationHasPump(device, station),
    stationHasPumpDelay(device, station),
    isPumpOnForStation(device, 1, station),
  ]).toEqual([hasPump, hasDelay, runsPump1]);
});
