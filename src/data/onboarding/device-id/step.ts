import { buildDevicesToOnboard, heardDevices, isFree, modelToFind } from './candidates';
import { read, write } from '@/db/core';
import { saveAndNextStep, showFound } from './choose';
import type { Step } from '../runner';
import { navigate } from '@/lib/navigation';

/** Settles which device it is: the first of the flow, or the next one. */
function identify(): void {
  if (read('onboarding.current-device') === undefined) {
    const [first, ...others] = buildDevicesToOnboard(read('onboarding.flow'));
    write([
      ['onboarding.current-device', first],
      ['onboarding.devices-to-onboard', others],
    ]);
  }
  const heard = heardDevices(modelToFind()).find(isFree);
  if (heard === undefined) navigate('onboarding.device-id.find-device');
  else showFound(heard);
}

export const deviceId: Step = {
  id: 'device-id',
  start: () =>
    // Of some the address is known before: they come from a label, or wait for new software.
    read('onboarding.current-device')?.mac_address === undefined ? identify() : saveAndNextStep(),
};
