/*
 * Checks the arithmetic behind watering programs: how an interval steps up and down, which run
 * times belong to which device, what is left of a program made basic, and on which day a program
 * waters next. Most cases hand plain objects to the planning functions and compare what comes
 * back. The cases on the next day are the exception: they write a device and two stored programs
 * to the database and set the clock, since the answer depends on what was saved before and on the
 * hour at the device.
 */
import type { ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { beginOn, longerInterval, nextInterval, shorterInterval, toBasicProgram } from './basic';
import { dayOfDevice, dayOnPhone } from './dates';
import { describe, expect, it, vi } from 'vitest';
import { runTimesOn, withRunTimesOn, withStations } from './run-times';
import { DateTime } from 'luxon';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';
import { nextTurn } from './tidy';
import { write } from '@/db/core';

const pair = ({ interval, interval_hours }: ProgramFrequency) => [interval, interval_hours];

describe('the time between two runs', () => {
  it('goes through all steps, up and down again', () => {
    let step: ProgramFrequency = { interval: 1, interval_hours: 1 };
    // The assignment inside the callback moves step along, so each turn goes on from the last.
    // From 1 hour it takes 4 turns to one day, 31 more to 32 days, and two to come round to 1 and
    // 3 hours: 37 in all.
    const up = Array.from({ length: 37 }, () => pair((step = longerInterval(step))));
    expect(up.slice(0, 6)).toEqual([
      [1, 3],
      [1, 6],
      [1, 12],
      [1, 0],
      [2, 0],
      [3, 0],
    ]);
    expect(up.slice(-3)).toEqual([
      [32, 0],
      [1, 1],
      [1, 3],
    ]);
    // Here step still stands at 3 hours, the last entry of up, so the way down begins with the
    // entry before it and runs the list backwards.
    const down = up.slice(0, -1).map(() => pair((step = shorterInterval(step))));
    expect(down).toEqual(up.slice(0, -1).toReversed());
  });

  it('begins at every day, and leaves hours that it has no step for', () => {
    const unusual = { interval: 1, interval_hours: 2 };
    expect([{}, unusual].map(longerInterval).map(pair)).toEqual([
      [2, 0],
      [2, 0],
    ]);
    expect([{}, unusual].map(shorterInterval).map(pair)).toEqual([
      [1, 12],
      [32, 0],
    ]);
    expect([nextInterval(32, 1), nextInterval(1, -1), nextInterval(40, -1)]).toEqual([1, 32, 1]);
  });
});

describe('run times', () => {
  const near = [{ station: 1, run_time: 5 }];
  const program: SprinklerTimerProgram = { device_id: 'here', run_times: near };

  it('belong to the device on which they are set', () => {
    // The stations go in as 2, 1 and must come out sorted. The other device gets its own entry in
    // group_run_times, so the array of the program's own device stays the very same object.
    const both = withStations(program, 'there', [2, 1], 1.5);
    expect(both.run_times).toBe(near);
    expect(runTimesOn(both, 'there')).toEqual([
      { station: 1, run_time: 1.5 },
      { station: 2, run_time: 1.5 },
    ]);
    expect(withRunTimesOn(both, 'there', []).group_run_times).toEqual([]);
    expect(withStations(both, 'there', [1], undefined).group_run_times).toEqual([
      { device_id: 'there', run_times: [{ station: 2, run_time: 1.5 }] },
    ]);
  });

  it('of a zone are one, in the order of the stations', () => {
    const more = withStations(withStations(program, 'here', [3, 2], 4), 'here', [1], 9);
    expect(more.run_times).toEqual([
      { station: 1, run_time: 9 },
      { station: 2, run_time: 4 },
      { station: 3, run_time: 4 },
    ]);
  });
});

it('makes a program basic for the outlet of its slot', () => {
  const program: SprinklerTimerProgram = {
    program: 'c',
    name: 'Pots',
    budget: 80,
    start_times: ['06:00', '18:00'],
    run_times: [1, 3, 4].map(station => ({ station, run_time: station })),
    frequency: { type: 'days', days: [1, 3, 5] },
    program_end_date: '2026-07-01T00:00:00.000-06:00',
  };
  // Slot c is the third letter, so station 3 is the one that stays. Of the two starts the first is
  // left, and chosen weekdays turn into an interval of 1 day.
  const basic = toBasicProgram(program);
  expect(basic).toEqual({
    program: 'c',
    name: 'Pots',
    budget: 100,
    start_times: ['06:00'],
    run_times: [{ station: 3, run_time: 3 }],
    frequency: { type: 'interval', interval: 1 },
    program_start_date: null,
    program_end_date: null,
    is_basic_program: true,
  });
  const everyThird = { type: 'interval', interval: 3 } as const;
  expect(toBasicProgram({ ...basic, frequency: everyThird }).frequency).toBe(everyThird);
  const later = { ...everyThird, interval_start_time: '2999-01-01T00:00:00Z' };
  expect(toBasicProgram({ ...basic, frequency: later }).frequency).toEqual(everyThird);
});

it('counts every few days from the day on which a program begins, whatever kind of days it has now', () => {
  const passed = { interval: 7, interval_start_time: '2001-01-01T00:00:00Z' };
  const today = '2026-06-03T00:00:00-06:00';
  // The interval's first day moves for weekdays and even days too; otherwise the old date of 2001
  // would count again once the type becomes an interval.
  for (const type of ['days', 'even', 'interval'] as const) {
    const begun = beginOn({ program_start_date: '2001-01-01', frequency: { ...passed, type } }, today);
    expect(begun.program_start_date).toBe(today);
    expect(begun.frequency).toEqual({ type, interval: 7, interval_start_time: today });
  }
  const frequency = { type: 'lunar' } as unknown as ProgramFrequency;
  expect(beginOn({ frequency }, today).frequency).toBe(frequency);
});

it.each(['America/Denver', 'Pacific/Auckland', 'Europe/Berlin'])('keeps a day the same day in %s', zone => {
  const device = { id: 'far', timezone: { timezone_id: zone } };
  // Late evening is the hard hour: on a phone in UTC, 21:30 is already 09:30 of 19 June in
  // Auckland. The calendar day has to be carried over, not the moment.
  const picked = DateTime.local(2026, 6, 18, 21, 30);
  const kept = dayOfDevice(picked, device);
  expect(DateTime.fromISO(kept, { zone }).toFormat('yyyy-MM-dd HH:mm')).toBe('2026-06-18 00:00');
  expect(dayOnPhone(kept, device).toISODate()).toBe('2026-06-18');
});

const stored = { id: 'a', frequency: { type: 'interval', interval: 7 } } as const;

it.each<[string, SprinklerTimerProgram, string]>([
  ['counts from its first day', { id: 'a', frequency: { interval_start_time: '2026-05-29' } }, '2026-06-05'],
  ['is today', { id: 'a', frequency: { interval_start_time: '2026-05-27' } }, '2026-06-03'],
  ['is its first day, as long as that is to come', { program_start_date: '2026-07-01' }, '2026-07-01'],
  [
    'waits for the program’s own first day',
    { id: 'a', program_start_date: '2026-07-01', frequency: { interval_start_time: '2026-05-29' } },
    '2026-07-03',
  ],
  ['counts from the calendar’s first day, where no other is known', stored, '2026-06-04'],
  ['is the day of its save, where people have changed its days', { id: 'b' }, '2026-06-03'],
  ['is the day of its save, where it is new', {}, '2026-06-03'],
  ['is that day as long as a start is to come', { start_times: ['05:30', '12:01'] }, '2026-06-03'],
  ['is not the day of its save, where its start has passed', { start_times: ['05:30'] }, '2026-06-10'],
])('the next day of a program of every 7 days %s', (_what, program, day) => {
  // This is 12:00 on 3 June in Denver, so a start at 12:01 is still to come, while one at 05:30
  // has passed and moves the turn on to 10 June. Counted from 29 May, the turns fall on 5, 12, 19
  // and 26 June and 3 July, the first one after a program start of 1 July.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-06-03T18:00:00Z') });
  const device = { id: 'far', timezone: { timezone_id: 'America/Denver' } };
  write('records.devices', { far: device });
  // Program a is stored with the interval that its rows ask for, so its days count as unchanged.
  // Program b is stored with weekdays, so a 7-day interval is a change and counts from today.
  write('records.sprinkler_timer_programs', {
    a: stored,
    b: { id: 'b', frequency: { type: 'days', days: [1] } },
  });
  const frequency = { type: 'interval', interval: 7, ...program.frequency } as const;
  expect(nextTurn({ ...program, device_id: 'far', frequency }, device).slice(0, 10)).toBe(day);
  vi.useRealTimers();
});

it('waters every so many whole hours, or once a day', () => {
  const hours = (interval_hours: number) => hoursBetweenStarts({ type: 'interval', interval_hours });
  expect([0, 0.0001, 1, 23, 24].map(hours)).toEqual([undefined, undefined, 1, 23, undefined]);
});
