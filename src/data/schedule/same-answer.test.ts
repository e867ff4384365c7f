/*
 * Random gardens of one to four programs are laid out around a clock change, and the answers that
 * different screens give about the next watering are held against each other. Each example sets
 * the date, stores its programs and builds twelve days of calendar. That calendar is the
 * yardstick: the next start of a zone, the home list and the start times of a program must agree
 * with it. Starts beyond its last day are dropped before comparing, since the calendar cannot
 * confirm them.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { dayMs, wallClock } from '@/util/wall-clock';
import type { DeviceRecord } from '@/schema/device';
import { computeStartTimes } from '@/data/next-start-time';
import { dayDetails } from '@/data/calendar/day-details';
import fc from 'fast-check';
import { nextPrograms } from '@/data/home/next-programs';
import { nextZoneStartTime } from '@/data/zones';
import { scheduleDays } from '.';
import { write } from '@/db/core';

/** The evening before clocks change in Denver. */
const evening = Date.parse('2026-03-08T03:00:00Z');
const stations = [1, 2, 3, 4];
/** So far ahead the calendar is looked through. */
const days = 12;

/**
 * Both bounds are inclusive and count days from the evening. The UTC time stays 03:00, so in
 * Denver it is 20:00 before the change and 21:00 after it.
 */
const isoIn = (min: number, max: number) =>
  fc.integer({ min, max }).map(ahead => new Date(evening + ahead * dayMs).toISOString());
const orNone = <T>(arbitrary: fc.Arbitrary<T>) => fc.option(arbitrary, { nil: undefined, freq: 2 });

/** Few enough that programs often start together, or while another one waters. */
const starts = fc.uniqueArray(
  fc.constantFrom('00:00', '02:30', '06:00', '18:00', '18:05', '19:00', '23:50'),
  {
    minLength: 1,
    maxLength: 3,
  },
);
/**
 * The selector keeps a station from appearing twice in one program. The list may be empty or hold
 * only zeros, so programs without water occur too.
 */
const runTimes = fc.uniqueArray(
  fc.record({ station: fc.constantFrom(...stations), run_time: fc.constantFrom(0, 5, 45) }),
  { selector: ({ station }) => station },
);
const frequency = fc.oneof(
  fc.constantFrom({ type: 'odd' } as const, { type: 'even' } as const),
  fc.record({ type: fc.constant('days' as const), days: fc.uniqueArray(fc.integer({ min: 0, max: 6 })) }),
  fc.record({
    type: fc.constant('interval' as const),
    interval: fc.integer({ min: 1, max: 5 }),
    interval_hours: fc.constantFrom(undefined, 5, 8),
    interval_start_time: isoIn(-9, 3),
  }),
);
/**
 * The two dates are drawn apart from each other, so a program may end before it starts, say with a
 * start on day 5 and an end on day 2.
 */
const regular = fc.record({
  frequency,
  start_times: starts,
  run_times: runTimes,
  budget: fc.constantFrom(undefined, 0, 50, 100),
  enabled: fc.constantFrom(true, true, true, false),
  program_start_date: orNone(isoIn(-3, 5)),
  program_end_date: orNone(isoIn(0, 9)),
});
/**
 * Plan dates are not unique: two entries may fall on the same day, in no particular order.
 */
const smart = fc.record({
  is_smart_program: fc.constant(true),
  enabled: fc.constant(true),
  watering_plan: fc.array(fc.record({ date: isoIn(0, 4), start_times: starts, run_times: runTimes }), {
    maxLength: 3,
  }),
  // Only an outline of what comes after those days.
  long_term_program: orNone(
    fc.record({
      start_times: starts,
      run_times: runTimes,
      frequency: fc.constant({ intervals: Array.from({ length: 12 }, () => 2) }),
    }),
  ),
});
const garden = fc.record({
  programs: fc.array(fc.oneof({ weight: 4, arbitrary: regular }, smart), { minLength: 1, maxLength: 4 }),
  later: fc.integer({ min: 0, max: 1_440 }),
  status: fc.record({
    run_mode: fc.constantFrom('auto' as const, 'auto' as const, 'off' as const),
    rain_delay: fc.constantFrom(0, 0, 24, 72),
    rain_delay_started_at: isoIn(-1, 0),
  }),
  scheduled_modes: orNone(
    fc.record({ off: fc.record({ at: isoIn(-2, 4) }), auto: fc.record({ at: isoIn(-2, 8) }) }),
  ),
});

afterEach(() => void vi.useRealTimers());

it('home, the page of a zone, that of a program and the calendar tell the same next watering', () => {
  fc.assert(
    fc.property(garden, ({ programs, later, ...state }) => {
      const now = evening + later * 60_000;
      // Only Date is replaced; real timers keep running.
      vi.useFakeTimers({ toFake: ['Date'], now });
      const device = { id: 'd', timezone: { timezone_id: 'America/Denver' }, ...state } as DeviceRecord;
      const records = programs.map((program, index) => {
        // At most four programs are drawn, so each gets a letter of its own and the fallback is
        // never reached.
        const slot = 'abcd'[index] ?? '';
        return [slot, { id: slot, device_id: 'd', program: slot, ...program }];
      });
      write('records.sprinkler_timer_programs', Object.fromEntries(records));

      const today = wallClock(device).dayAt(now);
      const end = wallClock(device).momentAt(today + days, 0);
      const calendar = Array.from({ length: days }, (_, day) => dayDetails(device, today + day)).flatMap(
        ({ zones }) => zones.flatMap(({ runs }) => runs),
      );
      const ahead = calendar.filter(run => run.start > now);
      const firstOf = (runs: readonly { readonly start: number }[]) =>
        runs.length === 0 ? undefined : Math.min(...runs.map(({ start }) => start));
      // A zone may next water after the calendar's last day. That counts as no start, just as the
      // calendar shows none.
      const soon = (start: number | undefined) => (start !== undefined && start < end ? start : undefined);

      for (const station of stations) {
        const shown = firstOf(ahead.filter(run => run.station === station));
        expect(soon(nextZoneStartTime(device, { station }))).toBe(shown);
      }
      const home = nextPrograms(device).filter(({ start }) => start < end);
      // Of a run that is under way, zones are still to come; home tells which program begins next.
      const isWatering = scheduleDays(device, now + 1).some(({ programs: runs }) =>
        runs.some(run => run.start <= now && run.end > now),
      );
      if (!isWatering) expect(firstOf(home)).toBe(firstOf(ahead));
      for (const { program, start } of home) {
        expect(calendar.some(run => run.program === program.program && run.start === start)).toBe(true);
        // Asked from the start itself, the list must open with that start and not with the one
        // after it.
        expect(computeStartTimes(device, program, start)[0]?.start).toBe(start);
      }
    }),
    { numRuns: 1_000 },
  );
}, 120_000);
