/*
 * Checks the history from single runs up to the chart: sums by program, zone and period, the
 * garden's own days against the UTC days they are stored under, and the wording of dates in
 * several languages. `water` writes runs into the store as the cloud would keep them, and the
 * functions under test read them back from there. Date is fixed and the records and form state are
 * cleared before each test, so "today" and the chosen period are known.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, read, write } from '@/db/core';
import { dayWaterUse, maxOfTotals, sumOfStations } from './figures';
import { formatDateInPeriod, getPercentChange, laterDate, percentOf, readHistoryView } from './state';
import { lastWateredAt, sortedIrrigationByDay } from './zone-history';
import { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import { chartGroups } from './chart';
import { getPeriodWaterUse } from './period-water-use';
import { setLocale } from '@/locales/core';

const zone = 'Pacific/Auckland';
/**
 * The zones are out of order and the third has no name, so that sorting and missing names are
 * covered as well.
 */
const garden: DeviceRecord = {
  id: 'g',
  type: 'sprinkler_timer',
  num_stations: 3,
  timezone: { timezone_id: zone },
  zones: [{ station: 2, name: 'Roses' }, { station: 1, name: 'Lawn' }, { station: 3 }],
};

interface Run {
  /**
   * Local time in the garden, without an offset.
   */
  readonly at: string;
  readonly station: number;
  readonly run_time: number;
  readonly water_volume_gal?: number;
  readonly program?: string;
}

/** Runs by the garden's own clock, kept by the cloud under their days in UTC. */
function water(...runs: readonly Run[]): void {
  // Auckland is 12 hours ahead of UTC in June, so a run at 2026-06-18T00:30 is stored under
  // 2026-06-17, at 12:30 UTC. The garden's own day gets a record too, if only an empty one.
  for (const { at, ...run } of runs) {
    const start = DateTime.fromISO(at, { zone }).toUTC();
    const own = at.slice(0, 10);
    // The set leaves one date where both days are the same. Existing records are kept, so several
    // runs can share a day.
    for (const date of new Set([own, start.toISODate() ?? own])) {
      const path = ['records', 'device-assets', 'g', ...date.split('-')] as const;
      if (read(path) === undefined)
        write(path, { date, device_id: 'g', watering_events: { irrigation: [] } });
    }
    const path = [
      'records',
      'device-assets',
      'g',
      ...(start.toISODate() ?? own).split('-'),
      'watering_events',
      'irrigation',
    ] as const;
    // The run comes after the default, so a program of its own replaces "a".
    const event = { program: 'a', ...run, start_time: start.toISO() ?? '' };
    write(path, [...((read(path) as readonly object[] | undefined) ?? []), event]);
  }
}

beforeEach(() => {
  // This is 14:00 on June 18 in Auckland. Only Date is faked; timers stay real, so anything that
  // waits still goes on.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-06-18T02:00:00Z') });
  setLocale('en_US');
  clear('records', 'forms');
  write(['records', 'devices', 'g'], garden);
});

it('adds up a day by program and by station', () => {
  const run = (station: number, program: string, run_time: number, water_volume_gal?: number) => ({
    station,
    program,
    run_time,
    start_time: '',
    ...(water_volume_gal !== undefined && { water_volume_gal }),
  });
  // The manual run has no volume, which counts as 0 in the sums.
  const irrigation = [run(3, 'a', 10, 12.5), run(3, 'a', 5, 6), run(1, 'manual', 4)];
  const use = dayWaterUse({ date: '2026-06-18', device_id: 'g', watering_events: { irrigation } });
  expect(use).toEqual({
    programs: { a: { run_time: 15, water_volume_gal: 18.5 }, manual: { run_time: 4, water_volume_gal: 0 } },
    stations: { 3: { run_time: 15, water_volume_gal: 18.5 }, 1: { run_time: 4, water_volume_gal: 0 } },
  });
  expect(sumOfStations(use)).toEqual({ run_time: 19, water_volume_gal: 18.5 });
  expect(maxOfTotals(use.stations, 'run_time')).toBe(15);
});

describe('the history', () => {
  it('puts each bar over its own day or zone, in both years, also where a day is missing', () => {
    // 2026-06-14 and 2025-06-15 are Sundays.
    water(
      { at: '2026-06-15T06:00', station: 1, run_time: 10 },
      { at: '2026-06-18T06:00', station: 2, run_time: 8 },
      { at: '2025-06-18T06:00', station: 3, run_time: 5 },
    );
    // The period goes through the form's state because `readHistoryView` takes it from there.
    const values = (period: 'day' | 'week' | 'month' | 'year') => {
      write('forms.watering-history.state.period', period);
      return chartGroups(garden, readHistoryView(garden)).map(({ label, values: [before, now] }) => [
        label,
        before,
        now,
      ]);
    };
    expect(values('day')).toEqual([
      ['Zone 1', 0, 0],
      ['Zone 2', 0, 8],
      ['Zone 3', 5, 0],
    ]);
    // The years are matched by weekday, not by date. 2025-06-18 is a Wednesday, so its 5 minutes
    // stand over 06/17, the Wednesday of this week.
    expect(values('week')).toEqual([
      ['06/14', 0, 0],
      ['06/15', 0, 10],
      ['06/16', 0, 0],
      ['06/17', 5, 0],
      ['06/18', 0, 8],
      ['06/19', 0, 0],
      ['06/20', 0, 0],
    ]);
    // Parts of a month are blocks of seven days from the 1st. The 15th and the 18th both fall into
    // block 2, as (15 - 1) / 7 = 2 and (18 - 1) / 7 rounds down to 2, which gives 10 + 8 = 18.
    expect(values('month')[2]).toEqual(['Week 3', 5, 18]);
    // June has 30 days, and 30 / 7 rounded up is 5.
    expect(values('month')).toHaveLength(5);
    expect(values('year')[5]).toEqual(['J', 5, 18]);
  });

  it('counts by the days of the garden, and opens on its today', () => {
    // A zone other than the garden's, which must not affect its days.
    write('system.timezone', 'America/Los_Angeles');
    // Both runs lie on June 17 in UTC, at 12:30 and 11:30, but on two days in the garden. So today
    // has only the 7 minutes, while the month counts two days.
    water(
      { at: '2026-06-18T00:30', station: 1, run_time: 7 },
      { at: '2026-06-17T23:30', station: 1, run_time: 3 },
    );
    const view = readHistoryView(garden);
    expect(view.date.toISODate()).toBe('2026-06-18');
    expect(view.thisYear.total.stations).toEqual({ 1: { run_time: 7, water_volume_gal: 0 } });
    expect(getPeriodWaterUse(garden, 'month', view.date).daysWatered).toBe(2);
  });

  it('knows when a zone was watered, the newest first', () => {
    water(
      { at: '2025-03-01T06:00', station: 1, run_time: 1 },
      { at: '2026-06-10T19:00', station: 1, run_time: 2 },
      { at: '2026-06-10T06:00', station: 1, run_time: 3 },
      { at: '2024-06-10T06:00', station: 2, run_time: 4 },
      // Zones that the garden no longer has.
      { at: '2026-06-12T06:00', station: 4, run_time: 5 },
      { at: '2026-06-12T07:00', station: 5, run_time: 5 },
    );
    // Days come newest first, but the runs within a day go from early to late: 3 at 06:00, then 2
    // at 19:00.
    expect(
      sortedIrrigationByDay(garden, 1).map(({ title, data }) => [title, ...data.map(one => one.run_time)]),
    ).toEqual([
      ['2026-06-10', 3, 2],
      ['2025-03-01', 1],
    ]);
    const last = lastWateredAt(garden);
    // Stations 4 and 5 are left out, though their runs are newer.
    expect([...last.keys()]).toEqual([1, 2]);
    expect(DateTime.fromISO(last.get(1) ?? '', { zone }).hour).toBe(19);
  });

  it('knows the first watering of all, this evening west of UTC', () => {
    // In Denver this is 19:30 on June 17, half an hour before the fixed now, yet the record lies
    // under June 18, which is tomorrow there.
    const start_time = '2026-06-18T01:30:00Z';
    const watering_events = { irrigation: [{ station: 1, run_time: 5, program: 'a', start_time }] };
    write(['records', 'device-assets', 'g', '2026', '06', '18'], {
      date: '2026-06-18',
      device_id: 'g',
      watering_events,
    });
    const west = { ...garden, timezone: { timezone_id: 'America/Denver' } };
    expect(lastWateredAt(west)).toEqual(new Map([[1, start_time]]));
  });

  it.each([
    ['2026-06-18', 'day', 'Today'],
    ['2014-08-06', 'day', 'August 6, 2014'],
    ['2014-08-05', 'week', 'August 3-9'],
    ['2014-07-30', 'week', 'Jul 27 - Aug 2'],
    ['2014-08-05', 'month', 'August 2014'],
    ['2014-08-05', 'year', '2014'],
  ] as const)('calls %s as a %s "%s"', (date, period, text) => {
    expect(formatDateInPeriod(DateTime.fromISO(date, { zone }), period)).toBe(text);
  });

  // German writes "9. August", so the first day gets the dot as well. Spanish and Portuguese start
  // with the day but have no dot. Across two months, both ends are written out in short form.
  it.each([
    ['de_DE', '3.–9. August', '27. Juli - 2. Aug.'],
    ['es_MX', '3–9 de agosto', '27 jul - 2 ago'],
    ['pt_PT', '3–9 de agosto', '27/07 - 2/08'],
  ])('names a month once that a week lies in, in %s too', (name, within, across) => {
    setLocale(name);
    const weeks = ['2014-08-05', '2014-07-30'].map(day => DateTime.fromISO(day, { zone }));
    expect(weeks.map(day => formatDateInPeriod(day, 'week'))).toEqual([within, across]);
  });

  it('goes no further than there are records, and compares only with something', () => {
    const at = (date: string) => DateTime.fromISO(date, { zone });
    // One day before 2025-01-01 lies in 2024, outside this year and the last.
    expect(laterDate({ period: 'day', date: at('2025-01-01') }, -1)).toBeUndefined();
    expect(laterDate({ period: 'year', date: at('2026-06-18') }, 1)).toBeUndefined();
    expect(laterDate({ period: 'year', date: at('2026-06-18') }, -1)?.year).toBe(2025);
    // In turn: (112 - 100) / 100 is 12 percent, an earlier 0 gives no percentage, a maximum of 0
    // gives 0, and 5 of 4 is capped at 100.
    expect([getPercentChange(112, 100), getPercentChange(5, 0), percentOf(3, 0), percentOf(5, 4)]).toEqual([
      12,
      undefined,
      0,
      100,
    ]);
  });
});
