/*
 * Checks what `metaWateringStatus` makes of a device's reports, and how the countdown follows the
 * time left. Most cases build a device with `timer` and `running` and pass it through `meta`,
 * which holds the clock at `now`. The programs written to the store count only where a case
 * reports an empty list of stations.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { DeviceRecord } from '@/schema/device';
import type { WateringStatus } from '@/schema/watering';
import { createCountdown } from './countdown';
import { metaWateringStatus } from './meta';
import { stationRunTime } from './run';
import { write } from '@/db/core';

/**
 * Noon UTC is 06:00 in the timer's Denver zone, so both are on the calendar day for which the
 * smart program has its plan.
 */
const now = Date.parse('2024-05-01T12:00:00Z');
const minutesAgo = (minutes: number) => new Date(now - minutes * 60_000).toISOString();

const twoStations = [
  { station: 1, run_time: 10 },
  { station: 2, run_time: 20 },
];
/** Both stations again after a pause in which the water soaks in. */
const soak = [
  { station: 1, run_time: 5 },
  { station: 2, run_time: 10 },
  { station: 1, run_time: 5 },
  { station: 2, run_time: 10 },
];
const timer = (run: WateringStatus | null, rest: Partial<DeviceRecord> = {}): DeviceRecord => ({
  id: 'd',
  timezone: { timezone_id: 'America/Denver' },
  is_connected: true,
  ...rest,
  status: { ...rest.status, watering_status: run },
});
/**
 * `minutes` counts from the start of the station, not of the run; cases that need the latter add
 * `started_watering_at`.
 */
const running = (station: number, minutes: number, rest: WateringStatus = {}): WateringStatus => ({
  stations: twoStations,
  current_station: station,
  started_watering_station_at: minutesAgo(minutes),
  ...rest,
});

const meta = (device: DeviceRecord) => {
  // An idle answer goes back untouched, so that `toEqual` can compare it whole.
  const found = metaWateringStatus(device, now);
  if (!found.isWatering) return found;
  return { ...found, endsIn: (found.endTime - now) / 60_000 };
};

beforeEach(() => {
  // Half the budget makes 5 and 10 minutes of 10 and 20, so after one minute station 1 has 4 left
  // and the run 14. The run times are stored in reverse: were station 1 watered last, only 4 would
  // be left of the run.
  write('records.sprinkler_timer_programs', {
    a: { id: 'a', device_id: 'd', program: 'a', budget: 50, run_times: twoStations.toReversed() },
    e: {
      id: 'e',
      device_id: 'd',
      program: 'e',
      is_smart_program: true,
      watering_plan: [{ date: '2024-05-01', run_times: [{ station: 2, run_time: 8 }] }],
    },
  });
});

describe('a run in progress', () => {
  // In the soak case the station began 16 minutes into the run. Station 1 has its turns at 0 and
  // 15, so the nearer one, place 2, is chosen: 15 + 1 = 16 of 30 minutes, or 192 degrees. With a
  // start after only 1 minute, place 0 would be nearer, but the told turn wins.
  it.each<[string, DeviceRecord, object]>([
    [
      'in its second station',
      timer(running(2, 5)),
      {
        totalRuntime: 30,
        totalElapsedMins: 15,
        degrees: 180,
        stationElapsedMins: 5,
        minsRemainingThisStation: 15,
        stationEndTime: now + 15 * 60_000,
        endsIn: 15,
        stations: [
          { station: 1, run_time: 10, startRuntime: 0, startDegrees: 0, endDegrees: 120 },
          { station: 2, run_time: 20, startRuntime: 10, startDegrees: 120, endDegrees: 360 },
        ],
      },
    ],
    [
      'by the watering budget of its program',
      timer(running(1, 1, { program: 'a', stations: [] })),
      { totalRuntime: 15, minsRemainingThisStation: 4, endsIn: 14 },
    ],
    [
      'by the day’s plan of a smart program',
      timer(running(2, 1, { program: 'e', stations: [] })),
      { totalRuntime: 8, endsIn: 7 },
    ],
    [
      'of a program that the phone does not know yet',
      timer(running(1, 1, { program: 'c' })),
      { totalRuntime: 30, endsIn: 29 },
    ],
    [
      'of a program that was changed since the device told its stations',
      timer(running(2, 6, { program: 'a' })),
      { totalRuntime: 30, minsRemainingThisStation: 14, endsIn: 14 },
    ],
    [
      'with the time that the device told last',
      timer(running(2, 6, { total_run_time_sec: 900 })),
      { totalRuntime: 25, minsRemainingThisStation: 9, endsIn: 9 },
    ],
    [
      'of a station that is in no list',
      timer(running(7, 1, { time_remaining_sec: 300 })),
      { currentStation: 7, totalRuntime: 5, endsIn: 4 },
    ],
    [
      'in the second turn of a station',
      timer(running(1, 1, { stations: soak, started_watering_at: minutesAgo(17) })),
      { turn: 2, totalElapsedMins: 16, degrees: 192, endsIn: 14 },
    ],
    [
      'in the turn that the reports have told, whatever was skipped',
      timer(running(1, 1, { stations: soak, turn: 2, started_watering_at: minutesAgo(2) })),
      { turn: 2, totalElapsedMins: 16 },
    ],
    [
      'whose time is up, until the device says that it has ended',
      timer(running(2, 25)),
      { isWatering: true, isOverdue: true, minsRemainingThisStation: 0, endsIn: 0 },
    ],
    [
      'between two stations, until the next is reported',
      timer(running(1, 10.5)),
      { isWatering: true, degrees: 120, minsRemainingThisStation: 0, endsIn: 20 },
    ],
    [
      'while the pump starts',
      timer(running(1, 0.25, { pump_status: 'pump_delay', total_run_time_sec: 60 })),
      {
        inPumpDelay: true,
        stationElapsedMins: 0,
        degrees: 0,
        minsRemainingThisDelay: 0.75,
        delayDegrees: 90,
        stationEndTime: now + 10.75 * 60_000,
        endsIn: 30.75,
      },
    ],
    [
      'while a pump takes longer than the whole run',
      timer(running(2, 40, { pump_status: 'pump_delay', total_run_time_sec: 3600 })),
      { isWatering: true, inPumpDelay: true, minsRemainingThisDelay: 20, delayDegrees: 240, endsIn: 40 },
    ],
  ])('%s', (_when, device, expected) => {
    // A pump's delay comes on top of the station's time: 1 + 10 - 0.25 leaves 10.75 minutes for
    // station 1, and station 2 adds 20.
    expect(meta(device)).toMatchObject(expected);
  });

  it('goes on after its time while the device is heard', () => {
    // The run ended 11 minutes ago, over the limit of 10, but the smaller of that and the device's
    // silence counts, here 1 minute.
    const heard = timer(running(2, 31), { status: { status_updated_at: minutesAgo(1) } });
    expect(meta(heard)).toMatchObject({ isWatering: true, isOverdue: true });
  });

  // A timer out of reach gets only 1 minute of grace, so 2 minutes past the end are enough.
  it.each<[string, DeviceRecord]>([
    ['nothing is reported', timer(null)],
    ['its end was long ago and got lost', timer(running(2, 31))],
    ['its time is up and nobody can ask the timer', timer(running(2, 22), { is_connected: false })],
    ['no station is on', timer({ stations: twoStations })],
  ])('has ended when %s', (_why, device) => {
    expect(meta(device)).toEqual({ isWatering: false });
  });

  it.each<[string, WateringStatus, number[]]>([
    ['holds the zones of a wet rain sensor', { program: 'a' }, [1]],
    ['ignores the sensor in a manual run', { program: 'manual' }, []],
    ['unless the timer itself holds it', { rain_sensor_hold: true }, [1, 2]],
  ])('%s', (_what, run, held) => {
    // The ids are places in `rain_sensors`: one wet sensor is enough to hold station 1, while
    // station 2 has only the dry one.
    const zones = [
      { station: 1, rain_sensor_ids: [1, 0] },
      { station: 2, rain_sensor_ids: [1] },
    ];
    const device = timer(running(1, 1, run), { zones, status: { rain_sensors: ['raining', 'dry'] } });
    expect(meta(device)).toMatchObject({ heldStations: held, inRainSensorDelay: held.includes(1) });
  });

  it('tells the run time of any station', () => {
    expect(stationRunTime(timer(running(2, 1)))).toBe(20);
    expect(stationRunTime(timer(running(2, 1)), 1)).toBe(10);
    expect(stationRunTime(timer(null))).toBeUndefined();
  });
});

// The steps share one countdown, so their order matters. At second 20 the clock shows 640 against
// 644 left, within the slack of 5, and stays. At 21 it shows 639, too little for 900, and is set
// without the pumps; at 22 it shows 899, too much for 360, and is set with them.
it('counts down by itself, pumps included, and follows the device only when the two clearly differ', () => {
  const countdown = createCountdown();
  const steps: [second: number, left: number, pumps: number, shown: number][] = [
    [0, 600, 60, 660],
    [10, 590, 60, 650],
    [20, 644, 60, 640],
    [21, 900, 60, 900],
    [22, 300, 60, 360],
    [23, 0, 0, 0],
    [33, 120, 0, 120],
  ];
  for (const [second, left, pumps, shown] of steps) {
    expect(countdown(left * 1000, pumps * 1000, second * 1000)).toBe(shown * 1000);
  }
});
