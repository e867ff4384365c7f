import { earliestDeviceAssetDate, getDeviceAsset, getDeviceAssets } from '@/data/device-assets';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { IrrigationEvent } from '@/schema/records';
import { now } from '@/util/time';

export interface ZoneDay {
  /** Such as "2026-06-18". */
  readonly title: string;
  readonly data: readonly IrrigationEvent[];
}

/** When the station watered this year and the last, the newest day first. */
export function sortedIrrigationByDay(device: DeviceRecord, station: number): readonly ZoneDay[] {
  const date = now(device);
  const assets = [date, date.minus({ years: 1 })].flatMap(year =>
    Object.values(getDeviceAssets(device, year, 'year')),
  );
  return assets
    .map(asset => ({
      title: asset.date,
      data: (asset.watering_events?.irrigation ?? [])
        .filter(event => event.station === station)
        .toSorted((one, other) => one.start_time.localeCompare(other.start_time)),
    }))
    .filter(({ data }) => data.length > 0)
    .toSorted((one, other) => other.title.localeCompare(one.title));
}

const newestFirst = (one: IrrigationEvent, other: IrrigationEvent) =>
  other.start_time.localeCompare(one.start_time);

/** When each zone last began to water, as far as the records go back. */
export function lastWateredAt(device: DeviceRecord): ReadonlyMap<number, string> {
  const found = new Map<number, string>();
  const first = earliestDeviceAssetDate(device.id);
  const wanted = new Set(device.zones?.map(({ station }) => station));
  if (first === undefined) return found;
  // West of UTC what was watered this evening lies in the file of tomorrow.
  const isKnown = (day: DateTime) => (day.plus({ days: 1 }).toISODate() ?? '') >= first;
  for (let day = now(device); wanted.size > 0 && isKnown(day); day = day.minus({ days: 1 })) {
    const events = getDeviceAsset(device, day)?.watering_events?.irrigation ?? [];
    for (const { station, start_time } of events.toSorted(newestFirst)) {
      if (wanted.delete(station)) found.set(station, start_time);
    }
  }
  return found;
}
