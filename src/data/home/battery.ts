import { isLowBattery, isWarningBattery } from '@/data/device';
import { showModalIfFree, untilClosed } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';

export const lowModal = 'low-battery-modal';
export const warningModal = 'battery-warning-modal';

/** Who has just linked to the device stands beside it, and can change its battery. Gives whether that is told. */
export function tellBattery(device: DeviceRecord): boolean {
  if (isLowBattery(device)) return showModalIfFree(lowModal);
  return isWarningBattery(device) && showModalIfFree(warningModal);
}

/** The same for who wants something else of the device: resolves once they have read it. */
export async function untilBatteryIsTold(device: DeviceRecord): Promise<void> {
  if (tellBattery(device)) await untilClosed(lowModal, warningModal);
}
