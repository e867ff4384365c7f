import { failed, recordFetch } from '@/data/fetch-times';
import type { DeviceRecord } from '@/schema/device';
import { fetchDeviceHubs } from './hubs';
import { fetchDevices } from './devices';
import { fetchDueRights } from './authorizations';
import { hasNextPage } from './pages';

const type = 'all-devices';

interface Kind {
  readonly type?: DeviceRecord['type'];
}

/**
 * Fetches every device of a kind, or simply every device, page by page, and the hubs that they are behind. It resolves
 * with nothing unless all pages came: what did come is in the store all the same.
 */
export async function fetchAllDevices(
  kind: Kind | undefined,
  signal: AbortSignal,
): Promise<Readonly<Record<string, DeviceRecord>> | undefined> {
  const all: Record<string, DeviceRecord> = {};
  for (let page = 1; ; page++) {
    const found = await fetchDevices({ ...kind, page }, signal);
    if (signal.aborted) return undefined;
    if (found === undefined) return failed(type, kind, 'Not all devices could be fetched:')(`page ${page}`);
    const isLast = !hasNextPage(found, all);
    Object.assign(all, found);
    if (isLast) break;
  }
  recordFetch(type, kind);
  await fetchDeviceHubs(Object.values(all), signal);
  await fetchDueRights(Object.values(all), signal);
  return all;
}
