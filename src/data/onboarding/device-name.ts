import { read, write } from '@/db/core';
import type { Step } from './runner';
import { defaultDeviceName } from '@/data/device';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';

/** A device that was in use before keeps its name. */
function setDefaultDeviceName(): void {
  const { id = '', name = '', ...device } = read('onboarding.current-device') ?? {};
  if (name.trim() === '') write('onboarding.current-device.name', defaultDeviceName({ ...device, id }));
}

export const deviceName: Step = {
  id: 'device-name',
  // Those are called after their room.
  applies: ({ device }) => !deviceIsa(device, 'device-model/flood-sensor'),
  start: () => {
    setDefaultDeviceName();
    navigate('onboarding.device-name.device-name');
  },
};
