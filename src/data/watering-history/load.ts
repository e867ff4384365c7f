import { fetch, fetchOnce, isFetched, isFetching } from '@/data/fetch';
import type { DateTime } from 'luxon';
import type { Period } from './period-water-use';
import { fetchKey } from '@/data/fetch-times';
import { filesOf } from '@/data/device-assets';
import { now } from '@/util/time';
import { read } from '@/db/core';

/** What to ask the cloud for: all that the device watered this year and in the two before it. */
export function historyOf(device_id: string) {
  const { year } = now();
  return { device_id, date_range: { $gte: `${year - 2}-01-01`, $lte: `${year}-12-31` } };
}

/** Fetches the history, the latest days first, unless that was done lately and nothing has happened since. */
export async function fetchWateringHistory(
  device_id: string,
  signal: AbortSignal,
  isNews: boolean,
): Promise<void> {
  if (isNews) await fetch('device_assets', historyOf(device_id), { signal });
  else await fetchOnce('device_assets', historyOf(device_id), { signal, minutes: 1 });
}

/** Whether the whole history is there. */
export const isHistoryKnown = (device_id: string): boolean =>
  isFetched('device_assets', historyOf(device_id));

/** Whether all days of the period are there. The latest come first, and those of years take a while. */
export function isPeriodKnown(device_id: string, date: DateTime, period: Period): boolean {
  const coming = read(['days-to-come', fetchKey(historyOf(device_id))]);
  if (coming === undefined) return isHistoryKnown(device_id);
  const [first, last] = filesOf(date, period);
  return !coming.some(day => day >= first && day <= last);
}

/** Whether days of the period are still being fetched. Once that has ended, people see those that are there. */
export const isPeriodComing = (device_id: string, date: DateTime, period: Period): boolean =>
  isFetching('device_assets', historyOf(device_id)) && !isPeriodKnown(device_id, date, period);
