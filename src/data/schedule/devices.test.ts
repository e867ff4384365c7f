/*
 * Compares the forecast of the schedule with what a simulated garden really does, for random
 * programs, rain delays and run modes. Each case sets up a garden just before its first day,
 * copies the garden's programs into the app's store and asks for the coming runs. The simulator's
 * clock then moves through the same days, and the recorded runs must match the foretold ones in
 * program, station, start and end.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { scheduleDays, wateringEvents } from '@/data/schedule';
import { DateTime } from 'luxon';
import fc from 'fast-check';
import { garden } from '@simulator/devices/testing';
import { write } from '@/db/core';

/** Zones, and days on which clocks change there, in the night or at midnight. */
const days = [
  ['America/Denver', '2026-03-08'],
  ['America/Denver', '2026-11-01'],
  ['Pacific/Auckland', '2026-09-27'],
  ['Australia/Lord_Howe', '2026-04-05'],
  ['Africa/Cairo', '2026-04-24'],
  ['America/Havana', '2026-11-01'],
  ['UTC', '2026-12-31'],
] as const;

const twoDigits = (part: number) => String(part).padStart(2, '0');
/**
 * The pair 7 and 5 becomes 07:05.
 */
const timeOfDay = fc
  .tuple(fc.integer({ min: 0, max: 23 }), fc.integer({ min: 0, max: 59 }))
  .map(time => time.map(twoDigits).join(':'));

function programsAround(day: DateTime) {
  // Offsets count in days from the first day of the case, so -1 is the day before it.
  const dateFrom = (min: number, max: number) =>
    fc.integer({ min, max }).map(ahead => day.plus({ days: ahead }).toISO() ?? '');
  const frequency = fc.oneof(
    fc.constantFrom({ type: 'odd' } as const, { type: 'even' } as const),
    fc.record({ type: fc.constant('days' as const), days: fc.uniqueArray(fc.integer({ min: 0, max: 6 })) }),
    fc.record({
      type: fc.constant('interval' as const),
      interval: fc.integer({ min: 1, max: 4 }),
      interval_hours: fc.constantFrom(undefined, 0, 1, 5, 8),
      interval_start_time: dateFrom(-40, 1),
    }),
  );
  // Zero minutes is drawn too: the forecast has to leave such a station out.
  const runTime = fc.record({
    station: fc.integer({ min: 1, max: 4 }),
    run_time: fc.integer({ min: 0, max: 60 }),
  });
  const program = fc.record({
    frequency,
    start_times: fc.uniqueArray(timeOfDay, { minLength: 1, maxLength: 3 }),
    run_times: fc.uniqueArray(runTime, { selector: ({ station }) => station }),
    budget: fc.constantFrom(undefined, 50, 150),
    program_start_date: fc.option(dateFrom(-2, 1), { nil: undefined }),
    program_end_date: fc.option(dateFrom(0, 3), { nil: undefined }),
  });
  const rainDelay = fc.record({
    rain_delay: fc.integer({ min: 0, max: 48 }),
    rain_delay_started_at: dateFrom(-1, 0),
  });
  const season = fc.record({ at: fc.option(dateFrom(-1, 3), { nil: '' }) });
  const modes = fc.record({ off: season, auto: season });
  return fc.tuple(fc.array(program, { minLength: 1, maxLength: 4 }), rainDelay, modes);
}

/**
 * Starts a day early, so that the change of clocks falls on the second of the three days compared:
 * for 2026-03-08 these are 7, 8 and 9 March.
 */
const gardens = fc
  .constantFrom(...days)
  .map(([zone, date]) => DateTime.fromISO(date, { zone }).minus({ days: 1 }).startOf('day'))
  .chain(day => fc.tuple(fc.constant(day), programsAround(day)));

// Also gives the real clock back when a case has failed halfway.
afterEach(() => void vi.useRealTimers());

it('foretells what devices do, through the nights in which clocks change', () => {
  fc.assert(
    fc.property(gardens, ([day, [programs, rainDelay, scheduled_modes]]) => {
      const status = { ...rainDelay, run_mode: 'auto' } as const;
      const device = { timezone: { timezone_id: day.zoneName ?? '' }, status, scheduled_modes };
      // One second before midnight, so that the garden is already running when a program starts at
      // 00:00.
      const eve = day.minus({ seconds: 1 });
      const { simulator } = garden(eve.toISO() ?? '', programs, device);
      const { sprinkler_timer_programs, watering_events } = simulator.tables;
      const end = day.plus({ days: 3 }).toMillis();

      // Only Date is faked, and it stands at the first midnight, from which the forecast counts.
      vi.useFakeTimers({ toFake: ['Date'], now: day.toMillis() });
      const records = sprinkler_timer_programs.all.map(program => [program.id, program]);
      write('records.sprinkler_timer_programs', Object.fromEntries(records));
      const foretold = scheduleDays({ id: 'garden', ...device }, end + 1)
        // The device is new: it has not watered the evening before.
        .filter(({ day: midnight }) => midnight >= day.toMillis())
        .flatMap(({ programs: timings }) => timings)
        .flatMap(timing =>
          wateringEvents(timing).map(run => [timing.program, run.station, run.start, run.end]),
        );

      // Goes a day beyond the compared span, which leaves time for runs that began shortly before
      // its end.
      simulator.clock.advance(day.plus({ days: 4 }).toMillis() - eve.toMillis());
      const done = watering_events.all
        .flatMap(({ irrigation = [] }) => irrigation)
        .map(({ program, station, start_time, end_time = '' }) => [
          program,
          station,
          Date.parse(start_time),
          Date.parse(end_time),
        ]);
      // The books round what was cut off.
      const inTime = (runs: typeof done) =>
        runs
          .filter(([, , start]) => Number(start) < end)
          .map(([program, station, start, last]) => [
            program,
            station,
            start,
            Math.round(Number(last) / 10_000),
          ]);
      // Starts must agree to the millisecond, ends only in rounded steps of ten seconds: 1,200,000
      // and 1,204,000 both give 120. The order of the runs counts as well.
      expect(inTime(done)).toEqual(inTime(foretold));
    }),
    { numRuns: 60 },
  );
  // It is all arithmetic, which a busy machine does in its own time.
}, 60_000);
