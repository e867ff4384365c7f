import { checkForFirmwareUpdate, updateFirmware } from './run';
import { error, print } from '@/util/log';
import { isCloudConnected, isFirmwareUpgradeBatteryWarning } from '@/data/device';
import { isInProgress, noteUpdate, updateOf } from '@/data/device/update-state';
import { read, showModal, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { FirmwareRecord } from '@/schema/firmware';
import { deviceIsa } from '@/models/device-models';
import { mayStillControl } from '@/data/socket/rights';
import { pickUpdateMethod } from './method';
import { saveDevice } from '@/data/device/save';

export const lowBatteryModal = 'firmware-upgrade-low-battery-modal';
export const fakeUpdateModal = 'forms.device-detail.state.ask-to-fake-firmware-update-modal';

const deviceOf = (deviceId: string) => read(['records', 'devices', deviceId]);

/** New software can get to the device, from this phone or through the cloud. */
export function isUpdatable(deviceId: string): boolean {
  const device = deviceOf(deviceId);
  return (
    device !== undefined && (deviceIsa(device, 'device-feature/ble-updatable') || isCloudConnected(device))
  );
}

/** Brings the device up to date, and gives whether it is. How that goes shows in its update. */
export async function beginUpdate(deviceId: string, firmware?: FirmwareRecord): Promise<boolean> {
  const device = deviceOf(deviceId);
  if (device === undefined) return false;
  const isFirst = !isInProgress(updateOf(deviceId));
  // Whoever comes to its page while the cloud is asked sees that the update has begun, and isn't asked again.
  if (isFirst) {
    const method = pickUpdateMethod(device);
    noteUpdate(deviceId, { state: 'fetching-firmware', at: Date.now(), 'update-method': method });
  }
  if (!(await mayStillControl(deviceId))) {
    if (isFirst) noteUpdate(deviceId, { state: 'error', trouble: 'not-allowed' });
    return false;
  }
  try {
    const version = await updateFirmware({ device, ...(firmware && { firmware }) });
    if (version === undefined && read('config.can-fake-firmware-downgrades?') === true)
      showModal(fakeUpdateModal);
    return true;
  } catch (failure) {
    error('Error encountered with device detail -update-firmware!', failure);
    return false;
  }
}

/** The battery is too low for an update, and there is one, or nobody can tell. */
async function isBatteryInTheWay(device: DeviceRecord, signal: AbortSignal): Promise<boolean> {
  if (!isFirmwareUpgradeBatteryWarning(device)) return false;
  try {
    return (await checkForFirmwareUpdate(device, signal)) !== undefined;
  } catch (failure) {
    print('Nobody knows whether there is an update:', failure);
    return true;
  }
}

/**
 * Brings the device up to date, unless people should change the battery first: then a dialog asks them, if they are
 * still there. Gives whether the device is up to date.
 */
export async function askToUpdate(deviceId: string, signal: AbortSignal): Promise<boolean> {
  const device = deviceOf(deviceId);
  if (device === undefined) return false;
  const isAsked = !isInProgress(updateOf(deviceId)) && (await isBatteryInTheWay(device, signal));
  if (signal.aborted) return false;
  if (!isAsked || isInProgress(updateOf(deviceId))) return beginUpdate(deviceId);
  showModal(lowBatteryModal);
  return false;
}

/** For developers: has the cloud believe that the device runs something old. Gives whether it does. */
export async function fakeUpdate(deviceId: string): Promise<boolean> {
  const device = deviceOf(deviceId);
  if (device === undefined) return false;
  const old = { ...device, firmware_version: '0001', force_attributes: true };
  const { failure } = await saveDevice(old);
  if (failure !== undefined) {
    error("Couldn't fake a firmware downgrade.", failure);
    return false;
  }
  write(['records', 'devices', deviceId], { ...(deviceOf(deviceId) ?? device), firmware_version: '0001' });
  return true;
}
