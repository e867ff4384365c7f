/*
 * Checks which programs run next on a device, in what order, and how long they take. The programs
 * are stored as records, nextPrograms reads them for a fixed Wednesday morning in the device's
 * time zone, and the results are compared mainly as short lines of slot and local start.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { nextPrograms } from './next-programs';
import { write } from '@/db/core';

const zone = 'America/Denver';
const iso = (local: string) => DateTime.fromISO(local, { zone }).toISO() ?? '';
const at = (local: string) => Date.parse(iso(local));
/** A Wednesday. */
const now = at('2024-05-01T07:00');

const device: DeviceRecord = { id: 'd', timezone: { timezone_id: zone }, status: { run_mode: 'auto' } };
const daily = { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] } as const;

/**
 * The slot serves as the id, too. What a case adds comes last, so it can replace any default, such
 * as the start times by an empty list.
 */
const program = (slot: string, start: string, more: SprinklerTimerProgram = {}) => ({
  id: slot,
  device_id: 'd',
  program: slot,
  enabled: true,
  frequency: daily,
  start_times: [start],
  run_times: [{ station: 1, run_time: 10 }],
  ...more,
});

const isoOf = (moment: number) => DateTime.fromMillis(moment, { zone }).toFormat('MM-dd HH:mm');

function shown(programs: readonly SprinklerTimerProgram[], more: Partial<DeviceRecord> = {}) {
  // Stored by id, so of two programs with the same slot only the last would be left.
  write(
    'records.sprinkler_timer_programs',
    Object.fromEntries(programs.map(one => [one.id ?? one.program, one])),
  );
  const found = nextPrograms({ ...device, ...more }, now);
  return found.map(({ program: { program: slot }, start }) => `${slot} ${isoOf(start)}`);
}

beforeEach(() => write('system.locale-state.locale', 'en_US'));

describe('the next programs', () => {
  // With 90 days between runs, the one before 06-30 was on 04-01, so the given date is the first
  // that can be shown.
  const inDays = (interval: number, first: string): SprinklerTimerProgram => ({
    frequency: { type: 'interval', interval, interval_start_time: iso(first) },
  });

  // At 07:00 a daily start at 06:00 is past and comes next on 05-02, where 'c' waits for the ten
  // minutes of 'a'. An end date counts from its midnight: 05-02 shuts out that day's run at 06:00,
  // and 05-03 lets it happen. Sixty days reach to 06-30 at 07:00, that minute included.
  it.each<[string, readonly SprinklerTimerProgram[], readonly string[]]>([
    [
      'the soonest first, and one after the other where they start together',
      [program('c', '06:00'), program('b', '18:00'), program('a', '06:00')],
      ['b 05-01 18:00', 'a 05-02 06:00', 'c 05-02 06:10'],
    ],
    [
      'none that is switched off, of another device, without a start, or without water',
      [
        program('a', '18:00', { enabled: false }),
        program('b', '18:00', { device_id: 'other' }),
        program('c', '18:00', { start_times: [] }),
        program('d', '18:00', { budget: 0 }),
      ],
      [],
    ],
    [
      'none that ends before it starts again',
      [
        program('a', '06:00', { program_end_date: iso('2024-05-02') }),
        program('b', '06:00', { program_end_date: iso('2024-05-03') }),
        program('c', '06:00', { program_end_date: iso('2024-04-03') }),
      ],
      ['b 05-02 06:00'],
    ],
    [
      'the plans of a smart program',
      ['2024-05-02', '2024-05-04'].map((date, index) =>
        program(`${'ef'[index]}`, '', {
          is_smart_program: true,
          start_times: [],
          watering_plan: [{ date, start_times: ['05:00'], run_times: [{ station: 2, run_time: 7 }] }],
        }),
      ),
      ['e 05-02 05:00', 'f 05-04 05:00'],
    ],
    [
      'those within sixty days',
      [
        program('a', '07:00', inDays(90, '2024-06-30')),
        program('b', '07:01', inDays(90, '2024-06-30')),
        program('c', '07:00', inDays(90, '2024-07-01')),
      ],
      ['a 06-30 07:00'],
    ],
  ])('%s', (_what, programs, expected) => {
    expect(shown(programs)).toEqual(expected);
  });

  it('wait for the end of a rain delay, and of the days on which the device is to be off', () => {
    const programs = [program('a', '18:00'), program('b', '06:00')];
    // The delay is in hours from 06:30. Eleven end at 17:30, before 'a' starts at 18:00; twelve
    // end at 18:30, so 'a' moves to the next evening, behind 'b'.
    const delayed = (rain_delay: number) =>
      shown(programs, { status: { rain_delay, rain_delay_started_at: iso('2024-05-01T06:30') } });
    expect(delayed(11)).toEqual(['a 05-01 18:00', 'b 05-02 06:00']);
    expect(delayed(12)).toEqual(['b 05-02 06:00', 'a 05-02 18:00']);
    expect(
      shown(programs, {
        scheduled_modes: { off: { at: iso('2024-05-02T00:00') }, auto: { at: iso('2024-05-03T00:00') } },
      }),
    ).toEqual(['a 05-01 18:00', 'b 05-03 06:00']);
  });

  it('tell how long they take by their budget, also past midnight', () => {
    // Half the budget makes 10 of 20 minutes and 15 of 30. The 25 together lead from 23:50 to
    // 00:15, and the stations come in the order of their numbers, not as listed.
    write('records.sprinkler_timer_programs', {
      a: program('a', '23:50', {
        budget: 50,
        run_times: [
          { station: 3, run_time: 20 },
          { station: 1, run_time: 30 },
        ],
      }),
    });
    const [next] = nextPrograms(device, now);
    expect(isoOf(next?.end ?? 0)).toBe('05-02 00:15');
    expect(next?.runTimes).toEqual([
      { station: 1, run_time: 15 },
      { station: 3, run_time: 10 },
    ]);
  });
});
