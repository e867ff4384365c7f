import { type Page, failed, mapById, recordFetch } from '@/data/fetch-times';
import { deleteDeviceFromDb, deleteLastAccessedFromDbAndMmkv, keepDevice, mergeRecs, read } from '@/db/core';
import { devicesOn, pageOf, pageSize } from './pages';
import { findOne, search } from '@/lib/http';
import type { DeviceRecord } from '@/schema/device';
import { canControlBle } from '@/data/device';
import { kinds } from '@/db/reader';
import { momentNow } from '@/data/device/heard';
import { noteNamed } from './authorizations';
import { withNewsSince } from '@/data/device/status';

/** Stores devices as the cloud has them, but for what devices have said themselves since it was asked. */
export function writeDevices(devices: readonly DeviceRecord[], askedAt: number): void {
  const stored = read('records.devices', {});
  const newest = devices.map(device => withNewsSince(askedAt, device, stored[device.id]));
  mergeRecs('records.devices', mapById(newest));
  noteNamed(devices);
}

/** Stores devices of which only these fields were asked for; the others stay. */
export function updateDevices(
  devices: readonly DeviceRecord[],
  fields: readonly string[],
  askedAt: number,
): void {
  const stored = read('records.devices', {});
  const othersOf = ({ id }: DeviceRecord) =>
    Object.fromEntries(Object.entries(stored[id] ?? {}).filter(([name]) => !fields.includes(name)));
  writeDevices(
    devices.map(device => ({ ...othersOf(device), ...device })),
    askedAt,
  );
}

/** The cloud has no such device, or doesn't let this person see it. Any other failure says nothing about the device. */
const isGone = (status: number | undefined) => status === 403 || status === 404 || status === 410;

function forget(id: string): void {
  deleteDeviceFromDb({ id });
  void deleteLastAccessedFromDbAndMmkv(id);
}

/** Asks for this device alone. */
export function askForDevice(id: string, signal: AbortSignal) {
  const askedAt = momentNow();
  return findOne('device', id, {
    logTag: 'fetch-device',
    signal,
    reads: kinds.devices,
    success: device => {
      writeDevices([device], askedAt);
      if (canControlBle(device)) keepDevice(device);
      recordFetch('devices', id, device.id);
      return device;
    },
    error: (reason, _answer, status): undefined => {
      failed('devices', id, 'Error fetching devices with params: ', { id })(reason);
      if (isGone(status)) {
        // Filed as fetched: so it is known that the device is gone.
        recordFetch('devices', id);
        forget(id);
      }
    },
  });
}

type DevicesQuery = Page & {
  readonly type?: DeviceRecord['type'];
  /** One, or several with "|" between them. */
  readonly id?: string;
  readonly mac_address?: string;
};

export function fetchDevices(params: DevicesQuery | undefined, signal: AbortSignal) {
  const query = { page: 1, 'per-page': pageSize, ...params };
  const askedAt = momentNow();
  return search('devices', query, {
    logTag: 'fetch-devices',
    signal,
    reads: pageOf(kinds.devices),
    success: page => {
      writeDevices(page.items, askedAt);
      recordFetch('devices', query, ...page.items.map(({ id }) => id));
      return devicesOn(page, query['per-page']);
    },
    error: failed('devices', query, 'Error fetching devices with params: '),
  });
}
