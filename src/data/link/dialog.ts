import { clear, closeModal, readDevice, showModal, showModalIfFree, write } from '@/db/core';
import {
  deviceStateIsa,
  getFullState,
  isDevice,
  isDeviceConnecting,
  isDeviceNotFound,
  isDeviceReady,
} from '@/lib/ble/state-machine';
import { isBootloaderMode, isHeldFrom } from '@/lib/ble/core';
import { subscribe, unsubscribe } from '@/lib/socket';
import type { BleError } from '@/schema/ble';
import type { DeviceRecord } from '@/schema/device';
import { isCloudConnected } from '@/data/device';
import { isUpdatingViaBle } from '@/data/device/update-state';
import { metaWateringStatus } from '@/data/watering-status';

/** The dialog that tells how the link to a device comes about, or why not. */
export const bleConnectModal = 'ble-connect-modal';

type LinkState = 'scanning' | 'connecting' | 'syncing' | 'not-found' | 'bootloader-mode' | BleError;

/** What there is to say of the link to the device. */
export function linkState(device: DeviceRecord): LinkState {
  if (isHeldFrom(device)) return 'phone-busy';
  const { error } = getFullState();
  const isWaitingForFirmware = isBootloaderMode(device) && !isUpdatingViaBle(device);
  if (isWaitingForFirmware && isDeviceReady(device)) return 'bootloader-mode';
  if (error !== undefined && isDevice(device)) return error;
  if (isDeviceNotFound(device)) return 'not-found';
  if (deviceStateIsa(device, 'ble-phase/scan')) return 'scanning';
  return deviceStateIsa(device, 'ble-phase/syncing') ? 'syncing' : 'connecting';
}

const subscription = 'dropped-connection-modal';
const askedFor = 'forms.ble-connect-modal';

/**
 * Opens the dialog while the phone links to the device, and closes it when that is done. Who has not asked for the
 * link is told only once the device is found, at home, and never in the middle of something else, nor over the Stop
 * of water that runs.
 */
export function followLink(device: DeviceRecord, isAskedFor: boolean): void {
  let isAwaited = isAskedFor;
  if (isAskedFor) write(askedFor, { 'device-id': device.id });
  else clear(askedFor);
  let wasReady = false;
  // No attempt begins then of which there would be news.
  if (isAskedFor && isHeldFrom(device)) showModal(bleConnectModal);
  const isBarred = () => deviceStateIsa(device, 'ble-state/permissions-not-authorized');
  const isWatering = () => metaWateringStatus(readDevice(device.id)).isWatering;
  subscribe('ble', subscription, () => {
    if (isDeviceReady(device)) {
      [isAwaited, wasReady] = [false, true];
      if (linkState(device) === 'bootloader-mode') return;
      closeModal(bleConnectModal);
      clear(askedFor);
    } else if (deviceStateIsa(device, 'ble-phase/syncing') && isWatering()) {
      // It takes commands by now, and may just have told that its program has begun.
      closeModal(bleConnectModal);
    } else if (isAwaited) {
      if (isDeviceConnecting(device) || isBarred()) showModal(bleConnectModal);
    } else if (
      (deviceStateIsa(device, 'ble-phase/connect', 'ble-phase/syncing') && !isWatering()) ||
      (wasReady && isBarred() && !isCloudConnected(readDevice(device.id)))
    ) {
      showModalIfFree(bleConnectModal);
    }
  });
}

/** The app reaches its device in another way, or tries again: then the dialog stays. */
export function unfollowLink({ isToldOn = false } = {}): void {
  unsubscribe(subscription);
  if (isToldOn) return;
  closeModal(bleConnectModal);
  clear(askedFor);
}
