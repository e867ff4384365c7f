import { failed, recordFetch } from '@/data/fetch-times';
import type { DeviceRecord } from '@/schema/device';
import { fetchDeviceHubs } from './hubs';
import { fetchDevices } from './devices';
import { fetchMissingRights } from './authorizations';

const type = 'all-devices';
const pageSize = 20;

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
    const found = await fetchDevices({ ...kind, page, 'per-page': pageSize }, signal);
    if (signal.aborted) return undefined;
    if (found === undefined) return failed(type, kind, 'Not all devices could be fetched:')(`page ${page}`);
    Object.assign(all, found);
    if (Object.keys(found).length < pageSize) break;
  }
  recordFetch(type, kind);
  await fetchDeviceHubs(Object.values(all), signal);
  await fetchMissingRights(Object.values(all), signal);
  return all;
}
