import { fetchOnce } from '@/data/fetch';
import { now } from '@/util/time';

/** Fetches what was watered this year and in the two before it, the latest first, unless that was done lately. */
export async function fetchWateringHistory(device_id: string, signal: AbortSignal): Promise<void> {
  const { year } = now();
  const date_range = { $gte: `${year - 2}-01-01`, $lte: `${year}-12-31` };
  await fetchOnce('device_assets', { device_id, date_range }, { signal });
}
