/*
 * Programs are stored under a frozen Denver clock, and the days projected from them are compared
 * as short strings, one list of runs for each day. The first groups pin how runs queue, cross
 * midnight, get cut short and follow a smart program's outline. Others move the clock into a run
 * or add a rain delay to see where the schedule begins. The last group checks which run mode holds
 * at a moment, and that days on which the device is off stay empty.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, write } from '@/db/core';
import { comingDay, deviceModeOn } from './run-mode';
import { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { ScheduleDay } from './types';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { daysSinceEpoch } from '@/util/time';
import { nextStationRun } from './next-runs';
import { plannedRuns } from '@/data/calendar/planned-runs';
import { scheduleDays } from './projection';
import { wateringEvents } from './runs';

const zone = 'America/Denver';
/**
 * Has no status, scheduled modes or features; the cases spread it and add what they need.
 */
const timer: DeviceRecord = { id: 'd', timezone: { timezone_id: zone } };
/**
 * A text without an offset is read as Denver time; one with an offset keeps its moment and is only
 * shown in Denver time.
 */
const at = (local: string) => DateTime.fromISO(local, { zone });
const clock = (moment: number) => DateTime.fromMillis(moment, { zone }).toFormat('HH:mm');

const always = { frequency: { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] } } as const;
/**
 * Stations are numbered by position, and a zero keeps its place: runs(15, 0, 5) gives station 3
 * five minutes.
 */
const runs = (...minutes: number[]) => minutes.map((run_time, i) => ({ station: i + 1, run_time }));

/**
 * The defaults come before the program, so a case can override the device or switch the program
 * off. Records are keyed by position, not by slot.
 */
function plan(...programs: SprinklerTimerProgram[]): void {
  const records = programs.map((program, i) => [String(i), { device_id: 'd', enabled: true, ...program }]);
  write('records.sprinkler_timer_programs', Object.fromEntries(records));
}

/** "a 06:00-06:20: 1 2" for a run and the stations that it waters; "~" marks one that is cut short. */
const shown = ({ programs }: ScheduleDay) =>
  programs.map(timing => {
    const { program, start, end, canceledAt } = timing;
    // The stations are those left after a cut, whereas the end printed below is the one that the
    // run would have had without it.
    const stations = wateringEvents(timing).map(run => run.station);
    return `${canceledAt === undefined ? '' : '~'}${program} ${clock(start)}-${clock(end)}: ${stations.join(' ')}`;
  });

/**
 * Counts calendar days from midnight of the faked today, so a day of 23 or 25 hours still counts
 * as one. A run still going from yesterday puts one more day in front.
 */
function days(count: number, device = timer): readonly string[][] {
  const until = DateTime.now().setZone(zone).startOf('day').plus({ days: count });
  return scheduleDays(device, until.toMillis()).map(shown);
}

// May 1, 2024 is a Wednesday, day 3 in the frequencies below. Setting the clock anew also undoes
// the times that single tests have set.
beforeEach(() => {
  clear('records');
  vi.useFakeTimers({ now: at('2024-05-01T00:00').toMillis() });
});
afterAll(() => {
  vi.useRealTimers();
});

describe('the runs of a day', () => {
  // Delays add up: b is due at 06:15 but waits until 06:20, which moves c from 06:22 to 06:25.
  // With a budget of 50, the 15 and 5 minutes of a become ten together, and its station without
  // run time is skipped.
  it.each<[string, SprinklerTimerProgram[], string[]]>([
    [
      'wait for one another',
      [
        { program: 'a', start_times: ['06:00'], run_times: runs(10, 10), ...always },
        { program: 'b', start_times: ['06:15'], run_times: runs(5), ...always },
        { program: 'c', start_times: ['06:22'], run_times: runs(5), ...always },
      ],
      ['a 06:00-06:20: 1 2', 'b 06:20-06:25: 1', 'c 06:25-06:30: 1'],
    ],
    [
      'take turns by slot when they start together, smart ones last',
      [
        {
          program: 'e',
          is_smart_program: true,
          watering_plan: [{ date: '2024-05-01', start_times: ['06:00'], run_times: runs(1) }],
        },
        { program: 'b', start_times: ['06:00'], run_times: runs(1), ...always },
        { program: 'a', start_times: ['06:00'], run_times: runs(1), ...always },
      ],
      ['a 06:00-06:01: 1', 'b 06:01-06:02: 1', 'e 06:02-06:03: 1'],
    ],
    [
      'follow the budget, and leave out what has no run time',
      [
        { program: 'a', budget: 50, start_times: ['06:00'], run_times: runs(15, 0, 5), ...always },
        { program: 'b', start_times: ['06:00'], run_times: runs(0), ...always },
      ],
      ['a 06:00-06:10: 1 3'],
    ],
    [
      'are only those of enabled programs of the device',
      [
        { program: 'a', enabled: false, start_times: ['06:00'], run_times: runs(1), ...always },
        { program: 'b', device_id: 'other', start_times: ['06:00'], run_times: runs(1), ...always },
      ],
      [],
    ],
  ])('%s', (_what, programs, expected) => {
    plan(...programs);
    expect(days(1)).toEqual([expected]);
  });

  it('lists every start of an hourly program, from one day into the next', () => {
    const frequency = { type: 'interval', interval_hours: 5, interval_start_time: '2024-05-01' } as const;
    plan({ program: 'a', start_times: ['06:30'], run_times: runs(1), frequency });
    // Cuts the start out of a text like "a 06:30-06:31: 1"; the positions fit only runs without
    // the "~" mark.
    const starts = days(3).map(day => day.map(run => run.slice(2, 7)));
    // Five hours don't divide a day evenly, so the count must carry on over midnight: 21:30 leads
    // to 02:30, and the second day doesn't begin again at 06:30.
    expect(starts).toEqual([
      ['06:30', '11:30', '16:30', '21:30'],
      ['02:30', '07:30', '12:30', '17:30', '22:30'],
      ['03:30', '08:30', '13:30', '18:30', '23:30'],
    ]);
  });

  // Clocks jump from 02:00 to 03:00 on this day. The start at 02:30 doesn't exist and lands on
  // 03:30, the same moment as the other one.
  it('water once where the short day makes one of two starts', () => {
    vi.setSystemTime(at('2024-03-10').toMillis());
    plan({ program: 'a', start_times: ['02:30', '03:30'], run_times: runs(1), ...always });
    expect(days(1)).toEqual([['a 03:30-03:31: 1']]);
  });

  it('keeps to the clock and the calendar when clocks change', () => {
    plan({ program: 'a', start_times: ['06:00'], run_times: runs(1), ...always });
    // Each date is the eve of a change, so the middle one of the three days lasts 23 or 25 hours.
    // Stepping by 24 hours would move the midnight after it to 01:00 or 23:00.
    for (const change of ['2024-03-09', '2024-11-02']) {
      vi.setSystemTime(at(change).toMillis());
      expect(days(3)).toEqual([['a 06:00-06:01: 1'], ['a 06:00-06:01: 1'], ['a 06:00-06:01: 1']]);
      const until = at(change).plus({ days: 3 }).toMillis();
      const midnights = scheduleDays(timer, until).map(({ day }) => clock(day));
      expect(midnights).toEqual(['00:00', '00:00', '00:00']);
    }
  });
});

describe('a run over midnight', () => {
  it('ends where the next day’s first program starts', () => {
    plan(
      {
        program: 'a',
        start_times: ['23:30'],
        run_times: runs(30, 45, 60),
        frequency: { type: 'days', days: [3] },
      },
      { program: 'b', start_times: ['23:40'], run_times: runs(5), frequency: { type: 'days', days: [3] } },
      { program: 'c', start_times: ['00:30'], run_times: runs(5), frequency: { type: 'days', days: [4] } },
    );
    // Uncut, a would last 135 minutes, until 01:45. Its third station would begin at 00:45, after
    // the cut at 00:30, and drops out. So does b as a whole, whose turn would only come at 01:45.
    expect(days(2)).toEqual([['~a 23:30-01:45: 1 2'], ['c 00:30-00:35: 1']]);
    // Only Wednesday is asked for, yet the cut comes from Thursday's program: the projection has
    // to look beyond its last day.
    const [day] = scheduleDays(timer, at('2024-05-02').toMillis());
    const cut = day?.programs.flatMap(wateringEvents);
    // Station 2 begins at midnight and gets 30 of its 45 minutes.
    expect(cut?.at(-1)).toMatchObject({ station: 2, run_time: 30, end: at('2024-05-02T00:30').toMillis() });
  });

  it('waters nothing when its turn comes just then', () => {
    const wednesday = { frequency: { type: 'days', days: [3] } } as const;
    plan(
      { program: 'a', start_times: ['23:30'], run_times: runs(60), ...wednesday },
      { program: 'b', start_times: ['23:40'], run_times: runs(5), ...wednesday },
      { program: 'c', start_times: ['00:30'], run_times: runs(5), frequency: { type: 'days', days: [4] } },
    );
    // The turn of b comes at 00:30, exactly at the cut. It stays in the list, but a station must
    // begin before the cut to water, so none is left.
    expect(days(2)).toEqual([['a 23:30-00:30: 1', '~b 00:30-00:35: '], ['c 00:30-00:35: 1']]);
  });

  it('ends there, too, when it has watered for a whole day', () => {
    const oncePerWeek = (day: number) => ({ frequency: { type: 'days', days: [day] } }) as const;
    // The 1960 minutes from Wednesday 20:00 would last until Friday 04:40. Thursday has no
    // program, so the cut has to be found two days on.
    plan(
      { program: 'a', start_times: ['20:00'], run_times: runs(60, 1900), ...oncePerWeek(3) },
      { program: 'b', start_times: ['03:00'], run_times: runs(5), ...oncePerWeek(5) },
    );
    const [day] = scheduleDays(timer, at('2024-05-02').toMillis());
    expect(day?.programs.map(({ canceledAt }) => canceledAt)).toEqual([at('2024-05-03T03:00').toMillis()]);
  });

  it('is still planned after midnight, and over once it has watered', () => {
    plan({
      program: 'a',
      start_times: ['23:30'],
      run_times: runs(20, 20, 20, 20),
      frequency: { type: 'days', days: [3] },
    });
    vi.setSystemTime(at('2024-05-02T00:10').toMillis());
    // The run belongs to the day on which it started, so Wednesday is listed before today, with
    // its full length.
    expect(days(1)).toEqual([['a 23:30-00:50: 1 2 3 4'], []]);
    // The end is exclusive: at 00:50 sharp the run is over, and Wednesday goes with it.
    vi.setSystemTime(at('2024-05-02T00:50').toMillis());
    expect(days(1)).toEqual([[]]);
  });

  it('goes on when the next day rests', () => {
    plan({
      program: 'a',
      start_times: ['23:30'],
      run_times: runs(60),
      frequency: { type: 'days', days: [3] },
    });
    expect(days(2)).toEqual([['a 23:30-00:30: 1'], []]);
  });
});

// Once a run has started, its later stations count only while the device reports that program as
// watering. Otherwise station 2 waters next on the following day.
it.each([
  ['promises the later zones of a run', 'a', '01 06:10', [2]],
  ['takes them back when it was stopped, or never begun', undefined, '02 06:10', []],
])('%s', (_what, program, next, today) => {
  plan({ program: 'a', start_times: ['06:00'], run_times: runs(10, 10), ...always });
  // One millisecond before station 2 is due, while station 1 still waters.
  vi.setSystemTime(at('2024-05-01T06:10').toMillis() - 1);
  const device = { ...timer, status: { watering_status: program === undefined ? null : { program } } };
  // Without a next run the zero becomes a date in 1969, which fails the comparison below.
  const start = nextStationRun(device, 2)?.start ?? 0;
  expect(DateTime.fromMillis(start, { zone }).toFormat('dd HH:mm')).toBe(next);
  vi.setSystemTime(at('2024-05-01T06:10').toMillis());
  const day = daysSinceEpoch(at('2024-05-01'));
  expect(plannedRuns(device, day).map(({ station }) => station)).toEqual(today);
});

describe('the schedule begins', () => {
  // A run takes 20 minutes, so the one of 14:50 holds back that of 15:00 until 15:10.
  const twoRuns = () =>
    plan({
      program: 'a',
      start_times: ['09:30', '09:50', '12:00', '14:50', '15:00'],
      run_times: runs(10, 10),
      ...always,
    });
  const delayed = (rain_delay: number, since: string): DeviceRecord => ({
    ...timer,
    status: { rain_delay, rain_delay_started_at: at(since).toISO() ?? '' },
  });

  // Seven hours of delay from 08:00 end at 15:00. The run of 14:50 then falls away and holds
  // nothing back, so the last one starts at 15:00 and not at 15:10. A delay that ended at 08:00
  // changes nothing: the run that finished at 09:50 doesn't come back.
  it.each<[string, DeviceRecord, string[]]>([
    ['with the run in progress', timer, ['09:50', '12:00', '14:50', '15:10']],
    ['after a rain delay', delayed(7, '2024-05-01T08:00'), ['15:00']],
    [
      'now when a rain delay has run out',
      delayed(2, '2024-05-01T06:00'),
      ['09:50', '12:00', '14:50', '15:10'],
    ],
  ])('%s', (_what, device, starts) => {
    vi.setSystemTime(at('2024-05-01T10:00').toMillis());
    twoRuns();
    const [today, tomorrow] = days(2, device);
    expect(today?.map(run => run.slice(2, 7))).toEqual(starts);
    // Neither the time of day nor a delay that ends today takes a start from the next day.
    expect(tomorrow).toHaveLength(5);
  });

  it('on the day that is asked for, but never in the past', () => {
    twoRuns();
    const plannedFrom = (from: string) =>
      scheduleDays(timer, at('2024-07-06').toMillis(), at(from).toMillis()).map(({ day }) => day);
    // Days are given by their midnight, even when asked from 08:00 on, and the day that begins at
    // the end moment is not included.
    expect(plannedFrom('2024-07-04T08:00')).toEqual([
      at('2024-07-04').toMillis(),
      at('2024-07-05').toMillis(),
    ]);
    expect(plannedFrom('2024-04-04')[0]).toBe(at('2024-05-01').toMillis());
    // An end that is no later than now leaves no days at all.
    expect(scheduleDays(timer, at('2024-05-01').toMillis())).toEqual([]);
  });
});

it('waters a smart program’s plans by its budget', () => {
  const watering_plan = [{ date: '2024-05-01', start_times: ['04:00'], run_times: runs(20) }];
  plan({ program: 'e', is_smart_program: true, budget: 50, watering_plan });
  expect(days(1)).toEqual([['e 04:00-04:10: 1']]);
});

it('lets a smart program go on by its outline after the last planned day', () => {
  // May 30 has two entries. The one without start times adds nothing, and it must not hide the
  // other.
  plan({
    program: 'e',
    is_smart_program: true,
    watering_plan: [
      { date: '2024-05-29', start_times: ['04:00'], run_times: runs(3) },
      { date: '2024-05-30' },
      { date: '2024-05-30', start_times: ['05:00'], run_times: runs(4) },
    ],
    long_term_program: {
      start_times: ['05:00'],
      run_times: runs(10),
      frequency: { intervals: [7, 7, 5, 4, 1, 2, 2, 2, 3, 4, 5, 7] },
      budgets: [10, 20, 30, 40, 50, 100, 110, 100, 90, 60, 40, 20],
    },
  });
  vi.setSystemTime(at('2024-05-29T00:00').toMillis());
  // From May 31 on the outline counts, its lists read by month. May has an interval of 1 and a
  // budget of 50, so the 31st gets 5 of 10 minutes and June 1 follows. June has 2 and 100: ten
  // minutes, then a day of rest before June 3.
  expect(days(6)).toEqual([
    ['e 04:00-04:03: 1'],
    ['e 05:00-05:04: 1'],
    ['e 05:00-05:05: 1'],
    ['e 05:00-05:10: 1'],
    [],
    ['e 05:00-05:10: 1'],
  ]);
  // The source tells a planned day from an outlined one, on which isPlanned relies.
  const sources = scheduleDays(timer, at('2024-06-01').toMillis()).map(day => day.programs[0]?.source);
  expect(sources).toEqual(['smart', 'smart', 'long-term-smart']);
});

describe('the run mode', () => {
  // The present mode is "manual", which no scheduled mode can yield, so a result of "manual" shows
  // that the present mode was used.
  const modes = (off?: string, auto?: string, repeat_every_year = false): DeviceRecord => ({
    ...timer,
    status: { run_mode: 'manual' },
    scheduled_modes: { off: { at: off, repeat_every_year }, auto: { at: auto, repeat_every_year } },
  });
  const winter = modes('2024-06-01T00:00:00-06:00', '2024-09-01T00:00:00-06:00');
  const everyWinter = modes('2020-10-31T00:00:00-06:00', '2021-04-01T00:00:00-06:00', true);

  /** A day that is in winter time the first year, and in summer time the next. */
  const everySpring = modes('2025-03-09', '2025-04-01', true);

  // Today is May 1, 2024. For a yearly plan the latest beginning up to the moment decides: on
  // 2026-10-30 that is auto from April 2026, as off last began in October 2025. February 29 moves
  // to February 28 in 2025.
  it.each<[string, DeviceRecord, string, string]>([
    ['before anything is scheduled', winter, '2024-05-10', 'manual'],
    ['after the scheduled off', winter, '2024-07-10', 'off'],
    ['after the scheduled auto', winter, '2024-09-10', 'auto'],
    ['of the past is the present one', winter, '2024-04-10', 'manual'],
    ['without dates', modes('', ''), '2024-07-10', 'manual'],
    ['in the coming winter of every year', everyWinter, '2025-01-10', 'off'],
    ['in the summer after that', everyWinter, '2026-07-10', 'auto'],
    ['from the very day on', everyWinter, '2024-10-31', 'off'],
    ['on the eve of that day, also after a leap year', everyWinter, '2026-10-30', 'auto'],
    ['on the very day when it has an hour less before it', everySpring, '2026-03-09', 'off'],
    ['on the eve of that day', everySpring, '2026-03-08', 'auto'],
    ['when both begin at once', modes('2024-06-01', '2024-06-01'), '2024-06-10', 'off'],
    ['in February of a leap year’s plan', modes('2024-02-29', undefined, true), '2025-02-28', 'off'],
  ])('%s', (_when, device, day, mode) => {
    expect(deviceModeOn(at(day), device)).toBe(mode);
  });

  // A yearly date that falls on today still counts as coming. February 29, 2024 has passed by May,
  // so the next one is in 2025, which has no such day and takes February 28.
  it.each([
    ['is still to come', '2026-10-31', false, '2026-10-31'],
    ['has passed for good', '2020-10-31', false, '2020-10-31'],
    ['comes back this year', '2020-10-31', true, '2024-10-31'],
    ['comes back next year', '2020-03-01', true, '2025-03-01'],
    ['comes back today', '2020-05-01', true, '2024-05-01'],
    ['is one of a leap year', '2020-02-29', true, '2025-02-28'],
  ])('shows a day that %s', (_which, day, repeat_every_year, shown) => {
    const begins = at(day).toISO() ?? '';
    expect(comingDay({ at: begins, repeat_every_year }, timer).slice(0, 10)).toBe(shown);
  });

  it('empties the days on which the device is off', () => {
    plan({ program: 'a', start_times: ['06:00'], run_times: runs(1), ...always });
    const device = modes('2024-05-02', '2024-05-04');
    // Off holds from midnight of May 2 until midnight of May 4, when auto begins; that day waters
    // again.
    expect(days(4, device).map(day => day.length)).toEqual([1, 0, 0, 1]);
    plan({ program: 'a', start_times: ['23:30'], run_times: runs(40, 10), ...always });
    // The first entry is dropped: it is April 30, whose run is still going at midnight. The run of
    // May 1 is cut at midnight, when off begins; station 2 would only begin at 00:10 and gets
    // nothing.
    expect(days(2, device).slice(1), 'nothing waters on into them').toEqual([['~a 23:30-00:20: 1'], []]);
  });
});
