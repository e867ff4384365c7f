/*
 * Checks, in simulated time, when programs start, how they queue, what holds them back and how the
 * cloud's changes reach the device. Most tests build a one-controller garden, move its clock with
 * `pass` and then read what was said or what the cloud has in its books. Time moves by `pass`
 * alone, so the lines carry exact times and a year takes no waiting. The flood test builds a
 * simulator with its usual garden instead, because it needs a hub with sensors behind it.
 */
import type { ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { describe, expect, test } from 'vitest';
import { Simulator } from '../simulator';
import { garden } from './testing';

const daily = { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] } as const;
/**
 * Names no stations: `garden` adds ten minutes for station 1 and switches the program on, unless
 * the program says otherwise.
 */
const at = (frequency: ProgramFrequency, ...start_times: readonly string[]): SprinklerTimerProgram => ({
  frequency,
  start_times,
});
/**
 * The first step of a run is told as a notification and later ones as plain
 * `watering_in_progress`, so this yields one HH:mm per run, however many zones it has.
 */
const starts = (said: readonly string[]) =>
  said.filter(line => line.includes('notification')).map(line => line.slice(0, 5));

const day = 1440;

describe('a program starts by itself', () => {
  // The windows are chosen around the edges. Four days from 30 May hold the odd dates 31 and 1,
  // next to each other, and the even dates 30 and 2. Every third day from 31 May gives 3 and 6
  // June within six days from the 1st. The end date is exclusive: a program from 3 to 4 June runs
  // on the 3rd alone.
  test.for<[string, SprinklerTimerProgram, from: string, days: number, starts: string[]]>([
    ['at each of its times', at(daily, '18:00', '06:15'), '2026-06-01T00:00', 1, ['06:15', '18:00']],
    [
      'on its weekdays',
      at({ type: 'days', days: [2, 3] }, '06:00'),
      '2026-06-01T00:00',
      7,
      ['06:00', '06:00'],
    ],
    [
      'on odd days, the 31st and the 1st',
      at({ type: 'odd' }, '06:00'),
      '2026-05-30T00:00',
      4,
      ['06:00', '06:00'],
    ],
    ['on even days', at({ type: 'even' }, '06:00'), '2026-05-30T00:00', 4, ['06:00', '06:00']],
    [
      'every third day',
      at({ type: 'interval', interval: 3, interval_start_time: '2026-05-31T00:00:00-06:00' }, '05:00'),
      '2026-06-01T00:00',
      6,
      ['05:00', '05:00'],
    ],
    [
      'every five hours, over midnight',
      at({ type: 'interval', interval_hours: 5, interval_start_time: '2026-06-01T00:00:00-06:00' }, '06:30'),
      '2026-06-01T00:00',
      1.5,
      ['06:30', '11:30', '16:30', '21:30', '02:30', '07:30'],
    ],
    [
      'from its first day to the day before its last date',
      {
        ...at(daily, '00:00', '06:00'),
        program_start_date: '2026-06-03T00:00:00-06:00',
        program_end_date: '2026-06-04T00:00:00-06:00',
      },
      '2026-06-01T12:00',
      5,
      ['00:00', '06:00'],
    ],
    ['on the day that has 23 hours', at(daily, '06:00'), '2026-03-08T00:00', 1, ['06:00']],
    ['an hour late where its time is left out', at(daily, '02:30'), '2026-03-08T00:00', 0.9, ['03:30']],
    ['once on the day that has 25 hours', at(daily, '01:30'), '2026-11-01T00:00', 1, ['01:30']],
    ['only while it is switched on', { ...at(daily, '06:00'), enabled: false }, '2026-06-01T00:00', 2, []],
  ])('%s', ([, program, from, days, expected]) => {
    const { said, pass } = garden(from, [program]);
    // A day is 1440 minutes here, whatever the calendar says: from midnight on 8 March the window
    // reaches 01:00 on the 9th, and on 1 November it stops at 23:00 of the same date.
    pass(days * day);
    expect(starts(said)).toEqual(expected);
  });
});

test('programs follow their budgets, wait for one another, and end where a new day’s first one starts', () => {
  // Stations are numbered by position, so a 0 keeps a place without watering: `run(5, 0, 60)`
  // waters stations 1 and 3.
  const run = (...minutes: readonly number[]) => ({
    run_times: minutes.map((run_time, index) => ({ station: index + 1, run_time })),
  });
  // The first program gets 50 % of 40 minutes and runs from 23:30 to 23:50. The second is due at
  // 23:40, waits until 23:50, and its station 3 begins at 23:55. At 00:30 the third one, of the
  // new date, cuts that off after 35 of 60 minutes.
  const { pass, watered } = garden('2026-06-01T22:00', [
    { ...at({ type: 'odd' }, '23:30'), ...run(40), budget: 50 },
    { ...at({ type: 'odd' }, '23:40'), ...run(5, 0, 60) },
    { ...at({ type: 'even' }, '00:30'), ...run(1) },
  ]);
  pass(day / 4);
  expect(watered()).toEqual([
    ['a', 1, 20],
    ['b', 1, 5],
    ['b', 3, 35],
    ['c', 1, 1],
  ]);
});

test('a rain delay and the off mode keep programs from starting; by hand they run all the same', () => {
  const { said, ask, pass, record } = garden('2026-06-01T12:00', [at(daily, '06:00')]);
  ask({ event: 'rain_delay', delay: 24 });
  // Ends at 12:01 on 2 June, a minute after the delay. The start at 06:00 that morning fell into
  // it and isn't made up for; the next day brings the first one.
  pass(day + 1);
  expect(record()?.status).toMatchObject({ rain_delay: 0, run_mode: 'auto' });
  pass(day);
  expect(starts(said)).toEqual(['06:00']);
  expect(said.filter(line => line.includes('rain_delay'))).toEqual([
    '12:00:00 rain_delay 24',
    '12:00:00 rain_delay 0',
  ]);

  ask({ event: 'change_mode', mode: 'off' });
  pass(day);
  ask({ event: 'change_mode', mode: 'manual', program: 'a' });
  pass(11);
  expect(starts(said)).toEqual(['06:00', '12:01']);
  // The last three lines are the change of mode, `watering_complete` and `device_idle`. Ten
  // minutes after 12:01 the device returns to off, the mode it had before the run by hand, and not
  // to auto.
  expect(said.at(-3)).toBe('12:11:00 change_mode off');
});

test('it goes by its own clock, right or wrong', () => {
  const { said, ask, pass } = garden('2026-06-01T00:00', [at(daily, '06:00')]);
  // The device takes the 02:00 as it is written and not the offset, so its clock is two hours
  // ahead. Its 06:00 comes at 04:00 by the garden's time, in which `said` is stamped.
  ask({ event: 'set_date_time', current_time_iso8601: '2026-06-01T02:00:00+02:00' });
  pass(day);
  // This is midnight of 2 June in Denver, the true time at that point, so the next start is at
  // 06:00 again.
  ask({ event: 'set_epoch_time', time_sec_epoch_utc: 1_780_380_000, timezone_offset_sec: -21_600 });
  pass(day);
  expect(starts(said)).toEqual(['04:00', '06:00']);
});

describe('the cloud', () => {
  test('brings it new programs and takes old ones back, also those of a time when it was offline', () => {
    const { simulator, device, said, pass, watered } = garden('2026-06-01T00:00', [at(daily, '06:00')]);
    const { sprinkler_timer_programs: programs } = simulator.tables;
    const back = simulator.faults.add({ device: device.mac, fault: 'offline' });
    programs.merge('a', { start_times: ['08:00'] });
    programs.merge('b', { ...at(daily, '09:00'), device_id: 'garden', program: 'b', enabled: true });
    pass(day);
    // The link that fills `said` is not cut by the fault, so the start is seen here, still at the
    // old time, while the cloud's books stay empty until the device is back.
    expect(starts(said)).toEqual(['06:00']);
    expect(watered()).toEqual([]);
    back();
    expect(watered()).toEqual([['a', 1, 10]]);
    // Removed at midnight, before its 09:00 comes. If the device kept it, a third start would show
    // up below.
    programs.remove('b');
    simulator.faults.clear();
    pass(day);
    expect(starts(said)).toEqual(['06:00', '08:00']);
  });

  test('switches it off and on again on the planned dates, each year, in time for what waters at midnight', () => {
    const { device, pass, said } = garden('2026-10-30T12:00', [at({ type: 'interval' }, '00:00')], {
      scheduled_modes: {
        off: { at: '2020-10-31T00:00:00-06:00', repeat_every_year: true },
        auto: { at: '2026-11-02T00:00:00-07:00' },
      },
    });
    // The yearly date last fell on 31 October 2025, but the device still begins in auto.
    expect(device.state.usual_mode).toBe('auto');
    pass(3 * day);
    // Each change comes a second before midnight. Thus the program at 00:00 is already held back
    // on 31 October and already allowed on 2 November.
    const changes = ['23:59:59 change_mode off', '23:59:59 change_mode auto'];
    expect(said.filter(line => /change_mode|notification/.test(line))).toEqual([
      ...changes,
      '00:00:00 watering_in_progress_notification 1',
    ]);
    // Reaches into November 2027. Only the off date repeats, so there is one more change and no
    // second return to auto.
    pass(367 * day);
    expect(said.filter(line => line.includes('change_mode'))).toEqual([...changes, changes[0]]);
  });

  test('keeps a log of floods, and of sensors that are lost with their hub', () => {
    const simulator = new Simulator('http://garden.test', { clock: { speed: 0 } });
    const { tables, faults } = simulator;
    const [cellar, hub] = ['cellar', 'garden_hub'].map(id => simulator.device(id));
    // The usual garden may already have entries, so only those after this mark count.
    const before = tables.event_logs.all.length;
    for (const flood_alarm_status of ['alarm', 'alarm', 'ok'] as const) {
      cellar?.note({ flood_alarm_status });
      // `note` changes what the sensor knows of itself; the answer to this question brings it to
      // the cloud. The second alarm in a row adds no entry, as nothing has changed.
      cellar?.obey({ event: 'get_device_status_info' });
    }
    faults.add({ device: hub?.mac ?? '', fault: 'offline' });
    const ofCellar = tables.event_logs.all.slice(before).filter(log => log.device_id === 'cellar');
    expect(ofCellar).toMatchObject([
      { message_type: 'fs_alarm_change', data: { flood_alarm_status: 'alarm' } },
      { message_type: 'fs_alarm_change', data: { flood_alarm_status: 'ok' } },
      { message_type: 'connection_status_change', data: { is_connected: false } },
    ]);
    // One fault at the hub takes along the devices that reach the cloud through it, so their
    // records count as disconnected too.
    expect(tables.devices.all.filter(device => device.is_connected === false).map(({ id }) => id)).toEqual([
      'garden_hub',
      'greenhouse',
      'balcony',
      'laundry',
      'cellar',
      'allotment',
    ]);
  });
});
