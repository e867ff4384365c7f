import type { DeviceAsset, IrrigationEvent } from '@/schema/records';
import { daysSinceEpoch, now, sundayStartOfWeek } from '@/util/time';
import { isoDateOf, wallClock } from '@/util/wall-clock';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import { groupBy } from '@/util/collection';
import { read } from '@/db/core';

type Place = Pick<DeviceRecord, 'id' | 'timezone'>;
type Days = Readonly<Record<string, Readonly<Record<string, Readonly<Record<string, DeviceAsset>>>>>>;

/** Where the day of a date such as "2024-05-31" is kept: by year, month and day. */
export const pathOfDay = (date: string): readonly string[] => date.split('-');

const daysOf = (deviceId: string): Days => read(['records', 'device-assets', deviceId], {});

export function getRawDeviceAsset(deviceId: string, date: string): DeviceAsset | undefined {
  const [year = '', month = '', day = ''] = pathOfDay(date);
  return daysOf(deviceId)[year]?.[month]?.[day];
}

type Period = 'day' | 'week' | 'month' | 'year';

function daysIn(date: DateTime, period: Period): readonly [first: number, last: number] {
  if (period === 'week') {
    const sunday = daysSinceEpoch(sundayStartOfWeek(date));
    return [sunday, sunday + 6];
  }
  // Where clocks are set back at midnight, the end of a month may count as the first hour of the next.
  const start = date.startOf(period);
  return [daysSinceEpoch(start), daysSinceEpoch(start.plus({ [period]: 1 })) - 1];
}

/** The dates of the first and the last file that may hold something of the period. */
export function filesOf(date: DateTime, period: Period): readonly [first: string, last: string] {
  const [first, last] = daysIn(date, period);
  return [isoDateOf(first - 1), isoDateOf(last + 1)];
}

/** A run may have been recorded without how long it took. One without its start belongs to no day. */
const readRun = (run: IrrigationEvent): readonly IrrigationEvent[] =>
  Number.isNaN(Date.parse(run.start_time))
    ? []
    : [Number.isFinite(run.run_time) ? run : { ...run, run_time: 0 }];

/**
 * The known days of the week, month or year that holds the date, by their dates. Weeks begin on Sunday. Files hold
 * what ran on a day in UTC: here each day has the runs of the day where the device waters, also those of a day that
 * has no file of its own yet.
 */
export function getDeviceAssets(
  device: Place,
  date: DateTime,
  period: Period,
): Readonly<Record<string, DeviceAsset>> {
  const clock = wallClock(device);
  const [first, last] = daysIn(date, period);
  const days = (from: number, to: number) =>
    Array.from({ length: to - from + 1 }, (_, index) => from + index);
  const files = days(first - 1, last + 1).flatMap(day => getRawDeviceAsset(device.id, isoDateOf(day)) ?? []);
  const runs = groupBy(
    files.flatMap(({ watering_events: events }) => (events?.irrigation ?? []).flatMap(readRun)),
    ({ start_time }) => clock.dayAt(Date.parse(start_time)),
  );
  const known = days(first, last).flatMap((day): readonly DeviceAsset[] => {
    const file = getRawDeviceAsset(device.id, isoDateOf(day));
    const irrigation = runs.get(day) ?? [];
    if (file === undefined && irrigation.length === 0) return [];
    const watering_events = { ...file?.watering_events, irrigation };
    return [{ date: isoDateOf(day), device_id: device.id, ...file, watering_events }];
  });
  return Object.fromEntries(known.map(asset => [asset.date, asset]));
}

/** What happened on that day where the device waters. */
export const getDeviceAsset = (device: Place, date: DateTime): DeviceAsset | undefined =>
  getDeviceAssets(device, date, 'day')[date.toISODate() ?? ''];

export const todaysDeviceAsset = (device: Place): DeviceAsset | undefined =>
  getDeviceAsset(device, now(device));

const first = <Item>(items: Readonly<Record<string, Item>> | undefined): Item | undefined =>
  items?.[Object.keys(items).toSorted()[0] ?? ''];

/** The first day of which anything is known. */
export const earliestDeviceAssetDate = (deviceId: string): string | undefined =>
  first(first(first(daysOf(deviceId))))?.date;
