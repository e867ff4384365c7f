import {
  type DayWaterUse,
  type WaterUseFigures,
  addUp,
  dayWaterUse,
  hasWatered,
  sumOfStations,
} from './figures';
import { getDeviceAsset, getDeviceAssets } from '@/data/device-assets';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import { dayMs } from '@/util/wall-clock';
import { groupBy } from '@/util/collection';
import { sundayStartOfWeek } from '@/util/time';

export const periods = ['day', 'week', 'month', 'year'] as const;
export type Period = (typeof periods)[number];

/** What a device watered in a period, in the parts that a chart shows. */
export interface PeriodWaterUse {
  /** By station for a day; else the days of a week from Sunday on, the weeks of a month or the months of a year. */
  readonly parts: Readonly<Record<string, WaterUseFigures>>;
  readonly total: DayWaterUse;
  /** On how many days anything was watered. */
  readonly daysWatered: number;
}

const waterOfDays = (device: DeviceRecord, date: DateTime, period: 'week' | 'month' | 'year') =>
  Object.entries(getDeviceAssets(device, date, period)).map(
    ([day, asset]) => [day, dayWaterUse(asset)] as const,
  );

/** In which part of the period a day such as "2026-06-18" lies, counted from 0. */
const partOf = {
  week: (day: string, date: DateTime) =>
    Math.round((Date.parse(day) - Date.parse(sundayStartOfWeek(date).toISODate() ?? day)) / dayMs),
  month: (day: string) => Math.floor((Number(day.slice(8)) - 1) / 7),
  year: (day: string) => Number(day.slice(5, 7)) - 1,
};

/** Adds up what was watered in the day, week, month or year that holds the date. */
export function getPeriodWaterUse(device: DeviceRecord, period: Period, date: DateTime): PeriodWaterUse {
  if (period === 'day') {
    const total = dayWaterUse(getDeviceAsset(device, date));
    return { parts: total.stations ?? {}, total, daysWatered: hasWatered(total) ? 1 : 0 };
  }
  const days = waterOfDays(device, date, period);
  const groups = groupBy(days, ([day]) => partOf[period](day, date));
  const parts = [...groups].map(
    ([part, group]) => [part, sumOfStations(addUp(group.map(([, use]) => use)))] as const,
  );
  return {
    parts: Object.fromEntries(parts),
    total: addUp(days.map(([, use]) => use)),
    daysWatered: days.filter(([, use]) => hasWatered(use)).length,
  };
}
