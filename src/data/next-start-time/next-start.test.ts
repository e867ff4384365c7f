/*
 * Checks when a program starts next and which zones its runs water, by the clock of a device in
 * Denver. A program is completed and written to the store, the clock is set to a fixed moment, and
 * the result is compared as local text. The store has to be filled first, as the schedule is
 * worked out from the device while the program passed in serves only to pick its runs. The main
 * table runs with the phone in three time zones, which must not change the outcome.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { computeStartTimes } from './zone-start-times';
import { nextProgramStartTime } from './next-start';
import { write } from '@/db/core';

const zone = 'America/Denver';
const device: DeviceRecord = { id: 'd', timezone: { timezone_id: zone } };
/**
 * Reads the text as Denver's clock shows it, wherever the phone is.
 */
const at = (local: string) => DateTime.fromFormat(local, 'yyyy-MM-dd HH:mm', { zone });
const shown = (moment: number | undefined) =>
  moment === undefined ? undefined : DateTime.fromMillis(moment, { zone }).toFormat('yyyy-MM-dd HH:mm');

/** The program as the device has it, in a slot of its own. */
function plan(program: SprinklerTimerProgram): SprinklerTimerProgram {
  // Defaults come before the spread, so a case can bring its own run times or slot. The days of a
  // smart plan are filled in the same way.
  const run_times = [{ station: 1, run_time: 10 }];
  const watering_plan = program.watering_plan?.map(day => ({ run_times, ...day }));
  const kept = { id: 'a', device_id: 'd', program: 'a', enabled: true, run_times, ...program };
  const record = watering_plan === undefined ? kept : { ...kept, watering_plan };
  // Replaces the whole collection, so no program of an earlier case is left to be scheduled.
  write('records.sprinkler_timer_programs', { a: record });
  return record;
}

const phoneZone = process.env.TZ;
afterAll(() => {
  vi.useRealTimers();
  process.env.TZ = phoneZone;
});

/**
 * An undefined next start means that the program never starts again.
 */
type Case = [what: string, program: SprinklerTimerProgram, now: string, next: string | undefined];

/**
 * Days count from Sunday as 0, so 3 is Wednesday.
 */
const onDays = (days: number[], ...start_times: string[]): SprinklerTimerProgram => ({
  frequency: { type: 'days', days },
  start_times,
});
/**
 * The interval is counted from midnight in Denver on the start date: every 3 days from May 1 gives
 * May 4, 7 and 10. At 9:00 on May 4 that day's 5:00 has passed, so May 7 is next.
 */
const every = (
  interval: number | undefined,
  start: string,
  ...start_times: string[]
): SprinklerTimerProgram => ({
  frequency: { type: 'interval', interval, interval_start_time: at(`${start} 00:00`).toISO() ?? '' },
  start_times,
});
/**
 * The single start time is where the hours are counted from, not the one start of the day. Every 5
 * hours from 6:30 gives 11:30, 16:30, 21:30 and then 2:30 on the next day.
 */
const hourly = (hours: number, start: string, time: string): SprinklerTimerProgram => ({
  frequency: { ...every(1, start).frequency, interval_hours: hours },
  start_times: [time],
});
/**
 * A plan given as a date alone has no starts, so the device rests on that day.
 */
const smart = (...plans: [date: string, ...start_times: string[]][]): SprinklerTimerProgram => ({
  is_smart_program: true,
  watering_plan: plans.map(([date, ...start_times]) => ({ date, start_times })),
});

// May 1, 2024 is a Wednesday; clocks there change on March 10 at 2:00 and on November 3 at 2:00.
const cases: Case[] = [
  ['the later of two starts today', onDays([1, 3], '18:00', '06:00'), '2024-05-01 07:00', '2024-05-01 18:00'],
  ['a start of this moment has been', onDays([3], '06:00'), '2024-05-01 06:00', '2024-05-08 06:00'],
  ['Sunday comes after Saturday', onDays([0], '06:00'), '2024-05-04 07:00', '2024-05-05 06:00'],
  ['no day chosen', onDays([], '06:00'), '2024-05-01 07:00', undefined],
  ['no start time that can be read', onDays([3], '6 am', '25:00'), '2024-05-01 00:00', undefined],
  [
    'the first day is to come, and its midnight counts',
    { ...onDays([2, 4], '00:00'), program_start_date: at('2024-05-09 00:00').toISO() },
    '2024-05-01 07:00',
    '2024-05-09 00:00',
  ],
  [
    'the program has ended before its next day',
    { ...onDays([3], '06:00'), program_end_date: at('2024-05-08 00:00').toISO() },
    '2024-05-01 07:00',
    undefined,
  ],
  ['every third day', every(3, '2024-05-01', '05:00'), '2024-05-04 09:00', '2024-05-07 05:00'],
  [
    'every day where no interval is set',
    every(undefined, '2024-05-01', '05:00'),
    '2024-05-04 09:00',
    '2024-05-05 05:00',
  ],
  ['an interval that begins later', every(3, '2024-05-20', '05:00'), '2024-05-04 09:00', '2024-05-20 05:00'],
  ['an interval of no days', every(0, '2024-05-01', '05:00'), '2024-05-04 09:00', undefined],
  ['every 6 hours', hourly(6, '2024-05-01', '06:00'), '2024-05-01 13:30', '2024-05-01 18:00'],
  [
    'every 6 hours, this very moment',
    hourly(6, '2024-05-01', '06:00'),
    '2024-05-01 12:00',
    '2024-05-01 18:00',
  ],
  ['every 5 hours over midnight', hourly(5, '2024-05-01', '06:30'), '2024-05-01 22:00', '2024-05-02 02:30'],
  ['24 hours are a day', hourly(24, '2024-05-01', '06:00'), '2024-05-01 13:30', '2024-05-02 06:00'],
  [
    'odd days, from the 31st to the 1st',
    { frequency: { type: 'odd' }, start_times: ['05:00'] },
    '2024-05-31 06:00',
    '2024-06-01 05:00',
  ],
  [
    'even days, over the 31st',
    { frequency: { type: 'even' }, start_times: ['05:00'] },
    '2024-05-30 06:00',
    '2024-06-02 05:00',
  ],
  [
    'an emptied slot',
    { frequency: { type: 'not-set' }, start_times: ['05:00'] },
    '2024-05-01 07:00',
    undefined,
  ],
  [
    'the next planned start of a smart program',
    smart(['2024-05-03', '04:00'], ['2024-05-01', '03:00', '21:00'], ['2024-05-02']),
    '2024-05-01 07:00',
    '2024-05-01 21:00',
  ],
  ['a smart program without plans ahead', smart(['2024-05-01', '03:00']), '2024-05-01 07:00', undefined],
  ['the clock’s 6:00 on a short day', onDays([0], '06:00'), '2024-03-09 12:00', '2024-03-10 06:00'],
  ['the clock’s 6:00 on a long day', onDays([0], '06:00'), '2024-11-02 12:00', '2024-11-03 06:00'],
  ['a time that the short day leaves out', onDays([0], '02:30'), '2024-03-09 12:00', '2024-03-10 03:30'],
  ['days counted over the change', every(7, '2024-03-06', '23:30'), '2024-03-07 12:00', '2024-03-13 23:30'],
];

// One zone is the device's own and the others lie far east and west of it, where the phone's
// calendar day can differ from the device's. A calculation that used the phone's zone by mistake
// would miss by hours or a day.
describe.each(['America/Denver', 'Pacific/Auckland', 'Pacific/Honolulu'])('with the phone in %s', phone => {
  beforeEach(() => {
    process.env.TZ = phone;
    vi.useFakeTimers();
  });

  // Makes sure that setting TZ has taken effect. Otherwise the three rounds would all run in one
  // zone and prove nothing about the phone's.
  it('runs where it says', () => {
    expect(DateTime.local(2024, 5, 1).offset).toBe(DateTime.local(2024, 5, 1, { zone: phone }).offset);
  });

  it.each(cases)('starts next: %s', (_what, program, now, next) => {
    // A start must lie after this moment to count as next: at 6:00 sharp on May 1, the Wednesday
    // start at 6:00 gives May 8.
    vi.setSystemTime(at(now).toMillis());
    expect(shown(nextProgramStartTime(device, plan(program)))).toBe(next);
  });
});

// The delay begins at 5:00 and it is now 9:00. After 24 hours it ends at 5:00 on May 2, so 6:00
// that day is next. After 13 hours it ends at 18:00, and the start of that very minute still runs.
// After 1 hour it was over by 6:00, so 18:00 is next as usual.
describe('a rain delay', () => {
  it.each([
    ['is waited out', 24, '2024-05-02 06:00'],
    ['lets the start pass that comes as it ends', 13, '2024-05-01 18:00'],
    ['that has run out changes nothing', 1, '2024-05-01 18:00'],
  ])('%s', (_what, rain_delay, next) => {
    vi.setSystemTime(at('2024-05-01 09:00').toMillis());
    const status = { rain_delay, rain_delay_started_at: at('2024-05-01 05:00').toISO() ?? '' };
    const daily = onDays([0, 1, 2, 3, 4, 5, 6], '06:00', '18:00');
    expect(shown(nextProgramStartTime({ ...device, status }, plan(daily)))).toBe(next);
  });
});

describe('the zones of a run', () => {
  const lawn = { station: 1, name: 'Lawn' };
  // Only station 1 has a zone here, so runs of station 2 come without one.
  const garden = { ...device, zones: [lawn] };
  // Station 2 is listed first, so the order by station that is expected below can't simply come
  // from this list.
  const run_times = [
    { station: 2, run_time: 10 },
    { station: 1, run_time: 20 },
  ];
  // Uses one moment both as the present and as the start of the search. Unlike the search for the
  // next start, a run that begins at exactly this moment is included.
  function starts(program: SprinklerTimerProgram, from: string) {
    const moment = at(from).toMillis();
    vi.setSystemTime(moment);
    const runs = computeStartTimes(garden, plan({ run_times, ...program }), moment);
    // Cuts off the date and its blank, so "2024-05-01 06:10" is compared as "06:10". With a budget
    // of 50, station 1 runs 10 of its 20 minutes, which is why station 2 follows at 6:10.
    return runs.map(({ start, station, run_time }) => [shown(start)?.slice(11), station, run_time]);
  }

  it.each<[string, SprinklerTimerProgram, string, unknown[][]]>([
    [
      'follow one another by station, by the budget',
      { ...onDays([3], '06:00'), budget: 50 },
      '2024-05-01 06:00',
      [
        ['06:00', 1, 10],
        ['06:10', 2, 5],
      ],
    ],
    [
      'leave out the runs that have been, and come in the order of the day',
      onDays([3], '18:00', '06:00', '13:00'),
      '2024-05-01 12:00',
      [
        ['13:00', 1, 20],
        ['13:20', 2, 10],
        ['18:00', 1, 20],
        ['18:20', 2, 10],
      ],
    ],
    ['are none on a day on which the program rests', onDays([4], '06:00'), '2024-05-01 06:00', []],
    [
      'come with every start of an hourly program',
      { ...hourly(6, '2024-04-30', '06:00'), run_times: [{ station: 1, run_time: 5 }] },
      '2024-05-01 12:00',
      [
        ['12:00', 1, 5],
        ['18:00', 1, 5],
      ],
    ],
    [
      'are those of a smart program’s plan for the day',
      {
        is_smart_program: true,
        start_times: ['06:00'],
        watering_plan: [
          { date: '2024-05-01', start_times: ['04:00'], run_times: [{ station: 1, run_time: 7 }] },
        ],
      },
      '2024-05-01 04:00',
      [['04:00', 1, 7]],
    ],
  ])('%s', (_what, program, from, expected) => {
    expect(starts(program, from)).toEqual(expected);
  });

  // A station that the device has no zone for keeps its run and gets undefined as its zone.
  it('bring the device’s own zones', () => {
    const next = at('2024-05-01 06:00').toMillis();
    const zones = computeStartTimes(garden, plan({ ...onDays([3], '06:00'), run_times }), next).map(
      run => run.zone,
    );
    expect(zones).toEqual([lawn, undefined]);
  });
});
