import {
  clearMmkv,
  keepDevice,
  read,
  readActiveDevice,
  readActiveDeviceId,
  readKeptAddresses,
} from '@/db/core';
import { fetch, fetchOnce, isFetchExpired } from '@/data/fetch';
import { isRightDue, isRightKnown, mayUse } from '@/data/device/access';
import { activeDeviceOrAlternative } from '@/data/active-device/alternative';
import { canControlBle } from '@/data/device';
import { inBatches } from '@/data/fetch/in-batches';
import { pageSize } from '@/data/fetch/pages';
import { sleep } from '@/util/waiting';

/** So long nobody minds the splash screen, and home needn't change as soon as it shows. */
const briefMs = 500;

/** Fetches what the home of the active device shows, all at the same time. False when that can't be had. */
export async function fetchHomeData(signal: AbortSignal): Promise<boolean> {
  const id = readActiveDeviceId();
  const page = { page: 1, 'per-page': read('config.device-page-size', 20) };
  const [devices] = await Promise.all([
    fetch('devices', page, { signal }),
    id !== undefined && fetch('device', id, { signal }),
    id !== undefined && fetch('sprinkler_timer_programs', id, { signal }),
  ]);
  if (signal.aborted) return false;
  const device = activeDeviceOrAlternative();
  // What could not be fetched may well be there: nobody gets another device's home without a word.
  if (device === undefined && (devices === undefined || readActiveDeviceId() !== undefined)) return false;
  if (device === undefined) await clearMmkv('common', 'active-device-id');
  else if (device.id !== id) await fetch('sprinkler_timer_programs', device.id, { signal });
  // What home offers depends on what the person may do.
  if (device !== undefined && !isRightKnown(device)) {
    const answer = fetch('device_authorizations', device.id, { signal });
    // Whom the owner has let in before may look meanwhile, and stop the water.
    await (mayUse(device) ? Promise.race([answer, sleep(briefMs, signal)]) : answer);
  }
  return true;
}

/** Who the person is, what belongs to them elsewhere, and who shares the device that they work with. */
export async function fetchUserData(signal: AbortSignal): Promise<void> {
  const userId = read('common.session.user_id', '');
  await fetchOnce('user', userId, { signal });
  await fetchOnce('derovive_locations', userId, { signal });
  await fetchOnce('derovive_configs', userId, { signal });
  const deviceId = readActiveDeviceId();
  if (deviceId !== undefined) await fetchOnce('device-users', deviceId, { signal });
}

/** The rest of what is known about the active device. */
export async function fetchActiveDeviceData(signal: AbortSignal): Promise<void> {
  const device = readActiveDevice();
  if (device === undefined) return;
  const { id, mesh_id, network_topology_id } = device;
  await fetchOnce('watering_events', id, { signal });
  await fetchOnce('landscape_descriptions', id, { signal });
  await fetchOnce('device_assets', { device_id: id }, { signal });
  await fetchOnce('mesh', mesh_id, { signal });
  await fetchOnce('network_topology', network_topology_id, { signal });
}

/** Several devices in one step: the cloud finds them by their addresses. */
const fetchByAddress = (devices: readonly { readonly mac_address: string }[], signal: AbortSignal) => {
  const mac_address = devices.map(device => device.mac_address).join('|');
  return mac_address === '' ? undefined : fetch('devices', { mac_address }, { signal });
};

/**
 * The devices that people turned to last: they may lie beyond the first page. All come in one step, since each that
 * came by itself would move the others in the list, under people's fingers.
 */
export async function fetchLastAccessedDevices(signal: AbortSignal): Promise<void> {
  const recent = Object.values(read('records.last-accessed', {}))
    .toSorted((one, other) => other['last-accessed'] - one['last-accessed'])
    .slice(0, 10)
    .map(({ id }) => id)
    .filter(id => isFetchExpired('device', id));
  const found = await fetchByAddress(readKeptAddresses(recent), signal);
  Object.values(found ?? {})
    .filter(canControlBle)
    .forEach(keepDevice);
  // One that the cloud doesn't name may be gone.
  for (const id of recent) await fetchOnce('device', id, { signal });
}

/**
 * Asks about the other devices that the phone keeps, several at a time: without a signal it leads people to all that
 * they may still use. One that the cloud doesn't name may be gone, so it is asked for by itself.
 */
export async function fetchKeptDevices(signal: AbortSignal): Promise<void> {
  const kept = readKeptAddresses().filter(({ id }) => isFetchExpired('device', id));
  for (let start = 0; start < kept.length; start += pageSize) {
    const asked = kept.slice(start, start + pageSize);
    const found = await fetchByAddress(asked, signal);
    if (found === undefined) return;
    const others = asked.filter(({ id }) => !Object.hasOwn(found, id));
    await inBatches(others, signal, ({ id }) => fetch('device', id, { signal }));
  }
  const due = Object.values(read('records.devices', {}))
    .filter(isRightDue)
    .map(({ id }) => id);
  if (due.length > 0) await fetch('device-authorizations-for-device-ids', { ids: due }, { signal });
}
