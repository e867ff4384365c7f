import {
  closeModal,
  read,
  readActiveDevice,
  readActiveDeviceId,
  showModalIfFree,
  watchTracked,
  write,
} from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { fullName } from '@/data/device';
import { navigate } from '@/lib/navigation';

/** The dialog that names the device that is gone. */
export const removedModal = 'device-removed';

let expected: string | undefined;

/** The person removes this device themselves, so nobody has to tell them. */
export function expectRemoval(deviceId: string): void {
  expected = deviceId;
}

/** Says that a device is gone which people have just chosen: somebody else has removed it. */
export function tellRemoval(device: DeviceRecord): void {
  write('forms.home.removed-device', device.name === undefined ? undefined : fullName(device));
  showModalIfFree(removedModal);
}

const isSettingUp = () => read('onboarding') !== undefined;

/**
 * Leads people home when the cloud says that the device they work with is gone: what is open is about nothing any
 * more, and home shows another one. Who sets something up stays there, and reads it afterwards. Returns how to stop
 * that.
 */
export function watchForRemoval(): () => void {
  let last = readActiveDevice();
  let untold: DeviceRecord | undefined;
  const stops = [
    watchTracked(readActiveDevice, device => {
      const gone = last;
      last = device;
      if (gone === undefined || gone.id === expected || readActiveDeviceId() !== undefined) return;
      if (isSettingUp()) {
        untold = gone;
        return;
      }
      closeModal();
      navigate('home.core');
      // Who has not saved something is asked about that first.
      tellRemoval(gone);
    }),
    watchTracked(
      () => !isSettingUp() && read('common.modal-stack', []).length === 0,
      isFree => {
        if (isFree && untold !== undefined) tellRemoval(untold);
        if (isFree) untold = undefined;
      },
    ),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
