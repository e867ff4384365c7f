import { dayMs, wallClock } from '@/util/wall-clock';
import { now, sundayStartOfWeek } from '@/util/time';
import type { DateTime } from 'luxon';
import type { DeviceAsset } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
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

const textOf = (date: DateTime) => date.toISODate() ?? '';
const dateOf = (day: number) => new Date(day * dayMs).toISOString().slice(0, 10);

/**
 * Files hold what ran on a day in UTC. This gives the asset the runs of the day where the device waters, some of
 * which are in the files of the days before and after.
 */
function normalizeRawDeviceAsset(device: Place) {
  const clock = wallClock(device);
  return (asset: DeviceAsset): DeviceAsset => {
    const day = Date.parse(asset.date) / dayMs;
    const [start, end] = [clock.momentAt(day, 0), clock.momentAt(day + 1, 0)];
    const irrigation = [day - 1, day, day + 1]
      .flatMap(near => getRawDeviceAsset(device.id, dateOf(near))?.watering_events?.irrigation ?? [])
      .filter(({ start_time }) => Date.parse(start_time) >= start && Date.parse(start_time) < end);
    return { ...asset, watering_events: { ...asset.watering_events, irrigation } };
  };
}

/** What happened on that day where the device waters. */
export function getDeviceAsset(device: Place, date: DateTime): DeviceAsset | undefined {
  const asset = getRawDeviceAsset(device.id, textOf(date));
  return asset && normalizeRawDeviceAsset(device)(asset);
}

export const todaysDeviceAsset = (device: Place): DeviceAsset | undefined =>
  getDeviceAsset(device, now(device));

function rawAssets(
  deviceId: string,
  date: DateTime,
  period: 'week' | 'month' | 'year',
): readonly DeviceAsset[] {
  if (period === 'week') {
    const sunday = sundayStartOfWeek(date);
    return [0, 1, 2, 3, 4, 5, 6].flatMap(
      days => getRawDeviceAsset(deviceId, textOf(sunday.plus({ days }))) ?? [],
    );
  }
  const [year = '', month = ''] = pathOfDay(textOf(date));
  const months = daysOf(deviceId)[year] ?? {};
  return (period === 'month' ? [months[month] ?? {}] : Object.values(months)).flatMap(days =>
    Object.values(days),
  );
}

/** The known days of the week, month or year that holds the date, by their dates. Weeks begin on Sunday. */
export const getDeviceAssets = (
  device: Place,
  date: DateTime,
  period: 'week' | 'month' | 'year',
): Readonly<Record<string, DeviceAsset>> =>
  Object.fromEntries(
    rawAssets(device.id, date, period)
      .map(normalizeRawDeviceAsset(device))
      .map(asset => [asset.date, asset]),
  );

const first = <Item>(items: Readonly<Record<string, Item>> | undefined): Item | undefined =>
  items?.[Object.keys(items).toSorted()[0] ?? ''];

/** The first day of which anything is known. */
export const earliestDeviceAssetDate = (deviceId: string): string | undefined =>
  first(first(first(daysOf(deviceId))))?.date;
