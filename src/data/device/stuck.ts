import { clearMmkv, readMmkv, writeMmkv } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { isBootloaderMode } from '@/lib/ble/core';
import { isSilentSince } from './connectivity';
import { trueNow } from '@/util/true-time';

/** When each device was last met in its bootloader. The next start of the app knows it, too. */
const instance = 'in-bootloader';

type Addressed = Pick<DeviceRecord, 'mac_address'>;

/** Keeps in mind whether the device, which the phone has just met, waits for new software or works. */
export function noteBootloader({ mac_address = '' }: Addressed, isInBootloader: boolean): void {
  if (isInBootloader) writeMmkv(instance, mac_address, trueNow());
  else void clearMmkv(instance, mac_address);
}

/**
 * The device got stuck in the middle of an update: it can't water before it has new software. One that has told the
 * cloud something since was rescued by another phone.
 */
export function isStuck(device: Omit<DeviceRecord, 'id'>): boolean {
  const metAt = readMmkv(instance, device.mac_address ?? '', 'number');
  return metAt === undefined ? isBootloaderMode(device) : isSilentSince(device, Number(metAt));
}
