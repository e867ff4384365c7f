import { type Step, nextStep } from './runner';
import { atAddress, bridgeForMeshId } from '@/data/device';
import { read, write } from '@/db/core';
import type { Address } from '@/schema/device';
import type { OnboardingDevice } from '@/schema/onboarding';
import { betweenSteps } from './progress';
import { deviceIsa } from '@/models/device-models';
import { navigate } from '@/lib/navigation';
import { pointAt } from '@/lib/geolocation';
import { saveCurrentDevice } from './save-device';
import { t } from '@/locales/core';

export const locationPath = 'onboarding.step-state.device-location.location';

/** Sensors lie in rooms, what stands far from any street on a map, and gardens at an address. */
const routeFor = (device: OnboardingDevice | undefined) => {
  if (deviceIsa(device, 'device-model/flood-sensor')) return 'onboarding.device-location.fs-device-location';
  return deviceIsa(device, 'device-feature/coordinate-location')
    ? 'onboarding.device-location.map'
    : 'onboarding.device-location.address';
};

export const deviceLocation: Step = {
  id: 'device-location',
  start: () => navigate(routeFor(read('onboarding.current-device'))),
};

/** The device's own address, or that of the hub that it talks through. */
export function knownAddress(): Address | undefined {
  const device = read('onboarding.current-device');
  return device?.address ?? bridgeForMeshId(device?.mesh_id)?.address;
}

const save = (changes: Partial<OnboardingDevice>): Promise<void> =>
  betweenSteps(
    {
      status: t('onboarding.saving-device'),
      failure: t('device.save.error'),
      work: () => saveCurrentDevice({ ...changes, force_attributes: true }),
    },
    () => nextStep('device-location'),
  );

export function saveAddress(address: Address): Promise<void> {
  write('common.last-used-address', address);
  return save(atAddress(read('onboarding.current-device', {}), address));
}

/** Before the map has told where it is there is nothing to save. */
export async function saveRegion(): Promise<void> {
  const region = read(`${locationPath}.region`);
  if (region !== undefined) await save({ location: pointAt(region) });
}
