import { isLowBattery, isWarningBattery } from '@/data/device';
import { isModalOpen, showModalIfFree, watch } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';

export const lowModal = 'low-battery-modal';
export const warningModal = 'battery-warning-modal';

/** Who has just linked to the device stands beside it, and can change its battery. Gives whether that is told. */
export function tellBattery(device: DeviceRecord): boolean {
  if (isLowBattery(device)) return showModalIfFree(lowModal);
  return isWarningBattery(device) && showModalIfFree(warningModal);
}

/** The same for who wants something else of the device: resolves once they have read it. */
export const untilBatteryIsTold = (device: DeviceRecord): Promise<void> =>
  new Promise(resolve => {
    if (!tellBattery(device)) return resolve();
    const stop = watch('common.modal-stack', () => {
      if (isModalOpen(lowModal) || isModalOpen(warningModal)) return;
      stop();
      resolve();
    });
  });
