import { fetch, fetchOnce, isFetched } from '@/data/fetch';
import { now } from '@/util/time';

/** What was watered this year and in the two before it. */
export function historyOf(device_id: string) {
  const { year } = now();
  return { device_id, date_range: { $gte: `${year - 2}-01-01`, $lte: `${year}-12-31` } };
}

/** Fetches it, the latest first, unless that was done lately and nothing is known to have happened since. */
export async function fetchWateringHistory(
  device_id: string,
  signal: AbortSignal,
  isNews: boolean,
): Promise<void> {
  if (isNews) await fetch('device_assets', historyOf(device_id), { signal });
  else await fetchOnce('device_assets', historyOf(device_id), { signal, minutes: 1 });
}

/** Whether all of it is there: before that there is nothing to compare with. */
export const isHistoryKnown = (device_id: string): boolean =>
  isFetched('device_assets', historyOf(device_id));
