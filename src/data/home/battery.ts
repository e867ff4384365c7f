import { isLowBattery, isWarningBattery } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { showModalIfFree } from '@/db/core';

export const lowModal = 'low-battery-modal';
export const warningModal = 'battery-warning-modal';

/** Who has just linked to the device stands beside it, and can change its battery. Gives whether that is told. */
export function tellBattery(device: DeviceRecord): boolean {
  if (isLowBattery(device)) return showModalIfFree(lowModal);
  return isWarningBattery(device) && showModalIfFree(warningModal);
}
