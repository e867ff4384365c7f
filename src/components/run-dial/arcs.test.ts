/*
 * Checks how the stations of a run become arcs, fills, numbers and colors on the dial. Most cases
 * build a device record with `run`, which `metaWateringStatus` reads at one fixed time, so the
 * expected degrees rest on that step as well as on the ring's own functions. The color cases need
 * no run.
 */
import { colorOf, numberedArcs, placeOf, progressOf } from './arcs';
import { describe, expect, it } from 'vitest';
import type { DeviceRecord } from '@/schema/device';
import { metaWateringStatus } from '@/data/watering-status';

const now = Date.parse('2024-05-01T12:00:00Z');
/**
 * `elapsed` is in minutes before `now`. `rest` is spread last, so it can replace the fields above
 * it.
 */
const run = (minutes: readonly number[], current = 1, elapsed = 0, rest: object = {}) => {
  const device: DeviceRecord = {
    id: 'd',
    status: {
      watering_status: {
        current_station: current,
        stations: minutes.map((run_time, index) => ({ station: index + 1, run_time })),
        started_watering_station_at: new Date(now - elapsed * 60_000).toISOString(),
        ...rest,
      },
    },
  };
  const status = metaWateringStatus(device, now);
  if (!status.isWatering) throw new Error('The run is over');
  return status;
};
/**
 * For 10, 20 and 10 minutes the ring splits into 90, 180 and 90 degrees. Ten minutes into station
 * 2 the run stands at 180: arc one is full, 90 less two gaps of 0.9, so 88; arc two goes from 90.9
 * to 180, so 89.
 */
const spans = (status: ReturnType<typeof run>) =>
  status.stations.map(arc => {
    const { from, to } = progressOf(arc, status);
    return Math.round(to - from);
  });

describe('the arcs of a run', () => {
  it.each([
    ['fill one after the other', run([10, 20, 10], 2, 10), [88, 89, 0]],
    ['are whole once the station is done', run([10, 10], 2, 0), [178, 0]],
    [
      'are done or empty while a pump starts',
      run([10, 10, 20], 2, 1, { pump_status: 'pump_delay', total_run_time_sec: 120 }),
      [88, 0, 0],
    ],
    ['are one ring for one station', run([30], 1, 15), [180]],
  ])('%s', (_, status, expected) => expect(spans(status)).toEqual(expected));

  it('keep apart, and a ring of one station has no gap', () => {
    const [first, second] = run([10, 10]).stations.map(placeOf);
    expect(first?.to).toBeLessThan(second?.from ?? 0);
    expect(run([30]).stations.map(placeOf)).toEqual([{ from: 0, to: 360 }]);
  });

  // Stations 2 and 3 start within 9 degrees of station 4, and station 5 starts about 3 degrees
  // before station 1, counted across the top of the ring.
  it('have numbers where these have room, the longer ones first', () => {
    const arcs = run([60, 1, 1, 50, 1]).stations;
    expect(numberedArcs(arcs, 9).map(({ station }) => station)).toEqual([1, 4]);
  });
});

it.each([
  ['waters', {}, 'water-fill'],
  ['has a fault', { stationFaults: [3] }, 'alarm'],
  ['is held by rain and has a fault', { stationFaults: [3], heldStations: [3] }, 'muted'],
  ['waits for its pump', { inPumpDelay: true }, 'muted'],
])('a station that %s', (_, troubles, color) => {
  expect(colorOf(3, { inPumpDelay: false, heldStations: [], stationFaults: [], ...troubles })).toBe(color);
});
