import { buildDevicesToOnboard, heardDevices, modelToFind } from './candidates';
import { read, write } from '@/db/core';
import type { Step } from '../runner';
import { flowIsa } from '../pass';
import { navigate } from '@/lib/navigation';
import { showFound } from './choose';

/** Settles which device it is: the first of the flow, or the next one. */
function identify(): void {
  if (read('onboarding.current-device') === undefined) {
    const [first, ...others] = buildDevicesToOnboard(read('onboarding.flow'));
    write([
      ['onboarding.current-device', first],
      ['onboarding.devices-to-onboard', others],
    ]);
  }
  const heard = heardDevices(modelToFind()).find(({ provisioned }) => provisioned !== true);
  if (heard === undefined) navigate('onboarding.device-id.find-device');
  else showFound(heard);
}

/** Flood sensors come several in a box: people have chosen them all together. */
function identifyAll() {
  if (read('onboarding.current-device') !== undefined) return 'done';
  return navigate('onboarding.device-id.fs-qr-scan');
}

export const deviceId: Step = {
  id: 'device-id',
  start: () => (flowIsa('onboarding/flood-sensor-flow') ? identifyAll() : identify()),
};
