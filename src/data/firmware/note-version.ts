import { findOne, update } from '@/lib/http';
import { read, write, writeDeviceToDb } from '@/db/core';
import { afterOtherSaves } from '@/data/after-other-saves';
import { isSameVersion } from './image';
import { kinds } from '@/db/reader';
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
    reads: kinds.devices,
    success: device => device,
    error: failed,
  });
  if (newest === undefined) return;
  const isPlanned = (newest.update_firmware_version_to ?? '') !== '';
  if (!isPlanned && isSameVersion(newest.firmware_version, firmware_version)) return;
  const { status: _, ...known } = newest;
  const changes = {
    ...known,
    firmware_version,
    ...(isPlanned && { update_firmware_version_to: null }),
    force_attributes: true,
  };
  await update('device', sanitizeDevice(changes), {
    logTag,
    reads: kinds.devices,
    success: saved => writeDevices([saved], askedAt),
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
  await afterOtherSaves(id, () => tellCloud(id, firmware_version));
}
