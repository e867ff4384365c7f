/*
 * Checks which zones of a run in progress are reported as finished and which as next, and at what
 * times. Each case builds a watering status, hands it with a fixed moment to `zoneTimes`, and
 * compares the two lists as short texts. The programs stored beforehand matter only to runs that
 * name no stations themselves.
 */
import { beforeEach, expect, it } from 'vitest';
import { DateTime } from 'luxon';
import type { WateringStatus } from '@/schema/watering';
import { write } from '@/db/core';
import { zoneTimes } from './zone-times';

const zone = 'America/Denver';
/**
 * Read in the device's time zone, so the cases mean the same on a machine anywhere: '01T06:00' is
 * six in the morning in Denver.
 */
const at = (local: string) => DateTime.fromISO(`2024-05-${local}`, { zone });

/** 10, 5 and 15 minutes, in the order in which people picked the zones. */
const run = (stations: readonly number[], current: number, started: string, station: string) => ({
  program: 'manual',
  stations: stations.map((number, index) => ({ station: number, run_time: [10, 5, 15][index] ?? 0 })),
  current_station: current,
  started_watering_at: at(started).toISO() ?? '',
  started_watering_station_at: at(station).toISO() ?? '',
});

/**
 * The moment is passed in, so the real clock plays no part. The order of the zones is kept, since
 * it is part of what is checked.
 */
function shown(watering_status: WateringStatus, now: string) {
  const device = { id: 'd', timezone: { timezone_id: zone }, status: { watering_status } };
  const { finished, next } = zoneTimes(device, at(now).toMillis());
  const text = (moment: number) => DateTime.fromMillis(moment, { zone }).toFormat('HH:mm');
  return [finished, next].map(zones =>
    zones.map(({ station, start, end }) => `${station}: ${text(start)}-${text(end)}`),
  );
}

// Program b lists station 2 before 1, yet its run is expected to water 1 first. The plans of
// program e overlap in station 2, so taking the wrong day would show: on the second day that
// station comes first and 3 follows.
beforeEach(() =>
  write('records.sprinkler_timer_programs', {
    b: {
      id: 'b',
      device_id: 'd',
      program: 'b',
      start_times: ['06:00', '18:00'],
      run_times: [
        { station: 2, run_time: 10 },
        { station: 1, run_time: 10 },
      ],
    },
    e: {
      id: 'e',
      device_id: 'd',
      program: 'e',
      is_smart_program: true,
      watering_plan: [1, 2].map(day => ({
        date: `2024-05-0${day}`,
        run_times: [
          { station: day, run_time: 20 },
          { station: day + 1, run_time: 20 },
        ],
      })),
    },
  }),
);

// After the skip, zone 1 was planned for 06:00-06:10 but is cut off at 06:03, when zone 2 began.
// Zone 2 has 5 minutes, so zone 3 starts at 06:08 and ends at 06:23.
it.each<[string, WateringStatus, string, readonly string[], readonly string[]]>([
  [
    'in its second zone',
    run([1, 2, 3], 2, '01T06:00', '01T06:10'),
    '01T06:12',
    ['1: 06:00-06:10'],
    ['3: 06:15-06:30'],
  ],
  [
    'in the order picked',
    run([3, 1, 2], 1, '01T06:00', '01T06:10'),
    '01T06:12',
    ['3: 06:00-06:10'],
    ['2: 06:15-06:30'],
  ],
  [
    'in its first zone',
    run([1, 2, 3], 1, '01T06:00', '01T06:00'),
    '01T06:01',
    [],
    ['2: 06:10-06:15', '3: 06:15-06:30'],
  ],
  [
    'after a skipped zone',
    run([1, 2, 3], 2, '01T06:00', '01T06:03'),
    '01T06:04',
    ['1: 06:00-06:03'],
    ['3: 06:08-06:23'],
  ],
  [
    'past midnight',
    run([1, 2, 3], 2, '01T23:52', '02T00:02'),
    '02T00:04',
    ['1: 23:52-00:02'],
    ['3: 00:07-00:22'],
  ],
  [
    'of a program with two starts a day',
    { ...run([], 1, '01T06:00', '01T06:00'), program: 'b' },
    '01T06:05',
    [],
    ['2: 06:10-06:20'],
  ],
  [
    'of a smart program, with the plan of the day on which it began',
    { ...run([], 2, '01T23:45', '02T00:05'), program: 'e' },
    '02T00:10',
    ['1: 23:45-00:05'],
    [],
  ],
])('the zones of a run %s', (_what, status, now, finished, next) => {
  expect(shown(status, now)).toEqual([finished, next]);
});
