import { forgetUpdate, noteUpdate } from '@/data/device/update-state';
import { isBootloaderMode, stop as stopBluetooth } from '@/lib/ble/core';
import { navigate, startOver } from '@/lib/navigation';
import type { Step } from '../runner';
import { beginUpdate } from '@/data/firmware/begin';
import { deviceIsa } from '@/models/device-models';
import { endPass } from '../pass';
import { idInSetup } from './update';

/** A device whose update broke off needs new software before anything else. */
export const bootloaderRecovery: Step = {
  id: 'bootloader-recovery',
  applies: ({ device }) =>
    device?.id !== undefined && deviceIsa(device, 'device-feature/ota-v1') && isBootloaderMode(device),
  start: () => {
    forgetUpdate(idInSetup());
    navigate('onboarding.bootloader-recovery');
  },
};

export function rescue(): void {
  noteUpdate(idInSetup(), { 'bootloader-recovery': true });
  void beginUpdate(idInSetup());
}

/** People have reset the device, which is now like new. */
export async function beginAgain(): Promise<void> {
  forgetUpdate(idInSetup());
  await stopBluetooth();
  navigate('onboarding.core');
}

/** Leaves the set-up of a device that can't be brought back now. */
export function setUpLater(): void {
  endPass();
  startOver('sprinkler-timer');
}
