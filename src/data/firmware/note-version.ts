import { findOne, update } from '@/lib/http';
import { read, write, writeDeviceToDb } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { inTurn } from '@/data/device/save';
import { isSameVersion } from './image';
import { momentNow } from '@/data/device/heard';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { warn } from '@/util/log';
import { writeDevices } from '@/data/fetch/devices';

async function tellCloud(id: string, firmware_version: string): Promise<void> {
  const askedAt = momentNow();
  const logTag = 'clear-update-firmware-version-to!';
  const failed = (failure: unknown) =>
    warn('Could not remove :update_firmware_version_to from device!', failure);
  const newest = await findOne('device', id, {
    logTag,
    success: (device: DeviceRecord) => device,
    error: failed,
  });
  if (newest === undefined) return;
  const { update_firmware_version_to: planned, status: _status, ...device } = newest;
  const isPlanned = typeof planned === 'string' && planned !== '';
  if (!isPlanned && isSameVersion(device.firmware_version, firmware_version)) return;
  await update('device', sanitizeDevice({ ...device, firmware_version, force_attributes: true }), {
    logTag,
    success: (saved: DeviceRecord) => writeDevices([saved], askedAt),
    error: failed,
  });
}

/** Notes what the device runs now, here and in the cloud, where no update is planned for it any more. */
export async function noteVersion(id: string, firmware_version: string): Promise<void> {
  const device = read(['records', 'devices', id]);
  if (device === undefined) return;
  writeDeviceToDb({ ...device, firmware_version });
  // What its set-up saves next must not bring the old version back.
  if (read('onboarding.current-device.id') === id)
    write('onboarding.current-device.firmware_version', firmware_version);
  await inTurn(id, () => tellCloud(id, firmware_version));
}
