import { type Page, failed, mapById, recordFetchByIds } from './common';
import { deleteLastAccessedFromDbAndMmkv, mergeRecs, read } from '@/db/core';
import { findOne, search } from '@/lib/http';
import type { DeviceRecord } from '@/schema/device';
import { withLatestStatus } from '@/data/device';

/** Stores devices as the cloud has them, each with the newest status that is known. */
export function writeDevices(devices: readonly DeviceRecord[]): void {
  const stored = read('records.devices', {});
  mergeRecs('records.devices', mapById(devices.map(device => withLatestStatus(device, stored[device.id]))));
}

/** Stores devices of which only some fields came; the others stay. */
export function updateDevices(devices: readonly DeviceRecord[]): void {
  const stored = read('records.devices', {});
  writeDevices(devices.map(device => ({ ...stored[device.id], ...device })));
}

/** No such device, or none of this person's: only then it is no longer among the recently used. */
const isGone = (status: number | undefined) => status === 403 || status === 404 || status === 410;

export const fetchDevice = (id: string, signal: AbortSignal) =>
  findOne('device', id, {
    logTag: 'fetch-device',
    signal,
    success: (device: DeviceRecord) => {
      writeDevices([device]);
      recordFetchByIds('devices', id, [device.id]);
      return device;
    },
    error: (reason, _answer, status) => {
      if (isGone(status)) void deleteLastAccessedFromDbAndMmkv(id);
      return failed('devices', id, 'Error fetching devices with params: ', { id })(reason);
    },
  });

type DevicesQuery = Page & {
  readonly type?: DeviceRecord['type'];
  /** One address, or several with "|" between them. */
  readonly mac_address?: string;
};

export function fetchDevices(params: DevicesQuery | undefined, signal: AbortSignal) {
  const query = { page: 1, 'per-page': 20, ...params };
  return search('devices', query, {
    logTag: 'fetch-devices',
    signal,
    success: (devices: readonly DeviceRecord[]) => {
      writeDevices(devices);
      recordFetchByIds(
        'devices',
        query,
        devices.map(({ id }) => id),
      );
      return mapById(devices);
    },
    error: failed('devices', query, 'Error fetching devices with params: '),
  });
}
