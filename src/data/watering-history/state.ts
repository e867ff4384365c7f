import { type Period, type PeriodWaterUse, getPeriodWaterUse } from './period-water-use';
import { defaultLocale, locale } from '@/locales/common';
import { now, saturdayEndOfWeek, sundayStartOfWeek, toLocaleString } from '@/util/time';
import { read, write } from '@/db/core';
import { t, units } from '@/locales/core';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { ReportBy } from './figures';
import { capitalize } from '@/util/strings';

const path = 'forms.watering-history.state';

/** What people look at: a period, and the same one a year before. */
export interface HistoryView {
  readonly period: Period;
  /** Noon of a day in the period, where the device waters. */
  readonly date: DateTime;
  readonly reportBy: ReportBy;
  readonly thisYear: PeriodWaterUse;
  readonly lastYear: PeriodWaterUse;
}

const noonToday = (device: DeviceRecord) => now(device).startOf('day').set({ hour: 12 });

function readHistoryChoice(device: DeviceRecord) {
  const { period = 'day', date, 'report-by': reportBy = 'run_time' } = read(path) ?? {};
  const chosen = date === undefined ? undefined : noonToday(device).set({ ...parts(date) });
  return { period, reportBy, date: chosen ?? noonToday(device) } as const;
}

function parts(date: string) {
  const [year, month, day] = date.split('-').map(Number);
  return { year, month, day };
}

export function readHistoryView(device: DeviceRecord): HistoryView {
  const choice = readHistoryChoice(device);
  const { period, date } = choice;
  return {
    ...choice,
    thisYear: getPeriodWaterUse(device, period, date),
    lastYear: getPeriodWaterUse(device, period, date.minus({ years: 1 })),
  };
}

export const choosePeriod = (period: Period): void => write(`${path}.period`, period);

export const toggleReportBy = (current: ReportBy): void =>
  write(`${path}.report-by`, current === 'run_time' ? 'water_volume_gal' : 'run_time');

/** So many periods later, or nothing beyond the last year and this one, of which there are records. */
export function laterDate(
  { period, date }: Pick<HistoryView, 'period' | 'date'>,
  count: number,
): DateTime | undefined {
  const later = date.plus({ [period]: count });
  const year = now().setZone(date.zone).year;
  return later.year === year || later.year === year - 1 ? later : undefined;
}

export const chooseDate = (date: DateTime): void => write(`${path}.date`, date.toISODate() ?? undefined);

/** "August 3-9" or "3.–9. August" within a month, else "Jul 27 - Aug 2". */
function formatWeek(first: DateTime, last: DateTime): string {
  const isOneMonth = first.hasSame(last, 'month');
  if (isOneMonth && locale() === defaultLocale) return `${first.toFormat('MMMM d')}-${last.toFormat('d')}`;
  const end = toLocaleString(last, { month: 'long', day: 'numeric' });
  // Where the day comes first, it has a dot in some languages.
  const [, dot] = /^\d+(\.?) /.exec(end) ?? [];
  return isOneMonth && dot !== undefined
    ? `${first.day}${dot}–${end}`
    : [first, last].map(day => toLocaleString(day, { month: 'short', day: 'numeric' })).join(' - ');
}

/** "Today", "August 3-9", "August 2014" or "2014". */
export function formatDateInPeriod(date: DateTime, period: Period): string {
  switch (period) {
    case 'day':
      return date.hasSame(now().setZone(date.zone), 'day') ? t('today') : date.toFormat('DDD');
    case 'week':
      return formatWeek(sundayStartOfWeek(date), saturdayEndOfWeek(date));
    case 'month':
      return capitalize(toLocaleString(date, { month: 'long', year: 'numeric' }));
    case 'year':
      return date.toFormat('yyyy');
  }
}

/** The volume in the unit that the person measures in. */
export const volumeValue = (gallons = 0): number => units('units/gal:l', gallons)[1];

export const volumeLabel = (): 'gallons' | 'liters' =>
  units('units/gal:l', 0)[0] === 'units/gal' ? 'gallons' : 'liters';

/** The figure that people look at, as they measure it. */
export const amountOf = (figures: Partial<Record<ReportBy, number>> | undefined, by: ReportBy): number =>
  by === 'run_time' ? (figures?.run_time ?? 0) : volumeValue(figures?.water_volume_gal);

/** How much more or less it was, in percent; nothing to compare with gives nothing. */
export const getPercentChange = (current: number, earlier: number): number | undefined =>
  earlier === 0 ? undefined : Math.round(((current - earlier) / earlier) * 100);

/** The share of the largest, from 0 to 100. */
export const percentOf = (value: number, maximum: number): number =>
  maximum <= 0 ? 0 : Math.min(100, Math.max(0, (value / maximum) * 100));
