import { type HistoryView, amountOf } from './state';
import { defaultLocale, locale } from '@/locales/common';
import { sundayStartOfWeek, toLocaleString } from '@/util/time';
import { zoneName, zoneTextNumber } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { Info } from 'luxon';
import { byStation } from '@/models/sprinkler-timer';
import { t } from '@/locales/core';

/** What stands side by side over one label: the year before, then the year itself. */
export interface ChartGroup {
  readonly label: string;
  /** Stands below the label. */
  readonly name?: string;
  readonly values: readonly [earlier: number, current: number];
}

const range = (count: number) => Array.from({ length: count }, (_, i) => i);

/** The parts of the period by their keys. A part without watering has its place, too, so that none slips under another's name. */
function partsOf(
  device: DeviceRecord,
  { period, date }: HistoryView,
): readonly (readonly [number, string, string?])[] {
  switch (period) {
    case 'day': {
      const zones = device.zones ?? [];
      if (zones.length === 1) return zones.map(zone => [zone.station, zoneName(device, zone.station)]);
      return zones
        .toSorted(byStation)
        .map(({ station }) => [station, zoneTextNumber(station), zoneName(device, station)]);
    }
    case 'week': {
      const digits = locale() === defaultLocale ? '2-digit' : 'numeric';
      return range(7).map(day => {
        const shown = sundayStartOfWeek(date).plus({ days: day });
        return [day, toLocaleString(shown, { month: digits, day: digits })];
      });
    }
    case 'month':
      return range(Math.ceil((date.daysInMonth ?? 31) / 7)).map(week => [week, t('week-format', week + 1)]);
    case 'year':
      return range(12).map(month => [month, Info.months('narrow')[month] ?? '']);
  }
}

/** The water of each part of the period beside that of the year before. */
export const chartGroups = (device: DeviceRecord, view: HistoryView): readonly ChartGroup[] =>
  partsOf(device, view).map(([key, label, name]) => ({
    label,
    ...(name !== undefined && { name }),
    values: [
      amountOf(view.lastYear.parts[key], view.reportBy),
      amountOf(view.thisYear.parts[key], view.reportBy),
    ],
  }));
