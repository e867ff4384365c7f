import { type Step, nextStep } from './runner';
import { read, write } from '@/db/core';
import { defaultDeviceName } from '@/data/device';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';
import { saveCurrentDevice } from './save-device';

/** A device that was in use before keeps its name. */
function setDefaultDeviceName(): void {
  const { id = '', name = '', ...device } = read('onboarding.current-device') ?? {};
  if (name.trim() === '') write('onboarding.current-device.name', defaultDeviceName({ ...device, id }));
}

/**
 * Saves the name beside the next step, for whoever goes on later. People are told when the place, which is saved next,
 * isn't taken.
 */
export function goOnAfterName(): Promise<void> {
  void saveCurrentDevice().catch(() => {});
  return nextStep('device-name');
}

export const deviceName: Step = {
  id: 'device-name',
  // Flood sensors are called after their room.
  applies: ({ device }) => !deviceIsa(device, 'device-model/flood-sensor'),
  start: () => {
    setDefaultDeviceName();
    navigate('onboarding.device-name.device-name');
  },
};
