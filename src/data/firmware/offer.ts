import { clear, read, readDevice, showModalIfFree, write } from '@/db/core';
import { isCellConnected, isFirmwareUpgradeBatteryWarning } from '@/data/device';
import { isInProgress, updateOf } from '@/data/device/update-state';
import type { DeviceRecord } from '@/schema/device';
import { checkForFirmwareUpdate } from './run';
import { deviceIsa } from '@/models/device-models';
import { error } from '@/util/log';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { isStuck } from '@/data/device/stuck';
import { lowBatteryModal } from './begin';
import { mayControl } from '@/data/device/access';
import { metaWateringStatus } from '@/data/watering-status';

export const askToUpdateModal = 'homescreen.ask-to-update-firmware-modal';

const checkedPath = 'common.checked-firmware-on-homescreen';

/** A device that was just linked to may be offered an update again. */
export const offerAgain = (): void => clear(checkedPath);

/**
 * Home always offers an update to a device that is stuck in its bootloader; to others once in a while, when they can
 * take it and don't water.
 */
export function isOffered(device: DeviceRecord): boolean {
  if (isInProgress(updateOf(device.id)) || !mayControl(device)) return false;
  const isByBootloader = deviceIsa(device, 'device-feature/ota-v1');
  if (isByBootloader && isStuck(device)) return true;
  if (read(checkedPath) === true || metaWateringStatus(device).isWatering) return false;
  const { mac_address = '' } = device;
  return isCellConnected(device) || (isByBootloader && isDeviceReady({ mac_address }));
}

const show = (device: DeviceRecord) =>
  showModalIfFree(isFirmwareUpgradeBatteryWarning(device) ? lowBatteryModal : askToUpdateModal);

/** Looks for new software for the device, and offers it to people who are still there and not busy; else next time. */
export async function offerUpdate({ id }: DeviceRecord, signal: AbortSignal): Promise<void> {
  if (!isOffered(readDevice(id))) return;
  try {
    const release = await checkForFirmwareUpdate(readDevice(id), signal);
    if (signal.aborted) return;
    if (release === undefined || show(readDevice(id))) write(checkedPath, true);
  } catch (failure) {
    if (signal.aborted) return;
    error(
      'Checking for firmware update on homescreen failed checking for firmware or asking for update.',
      failure,
    );
  }
}
