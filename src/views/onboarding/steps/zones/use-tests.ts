import { mayWater, noTests } from '@/data/onboarding/zones/test-states';
import { useRead, useTracked } from '@/db/core';
import { catchUp } from '@/data/onboarding/zones/zone-test';
import { metaWateringStatus } from '@/data/watering-status';
import { read } from '@/db/core';
import { useFresh } from '@/components/hooks/fresh';

/** How the tests of the new device stand, brought up to date whenever people come back to them. */
export function useTests() {
  const device = useRead('onboarding.current-device') ?? {};
  const id = device.id ?? '';
  const tests = useRead('onboarding.step-state.zone-test') ?? noTests;
  useFresh({ ...device, id }, signal => catchUp(id, signal));
  const isDeviceWatering = useTracked(() => {
    const record = read(['records', 'devices', id]);
    return record !== undefined && metaWateringStatus(record).isWatering;
  });
  return {
    device: { ...device, id },
    tests,
    /** As long as that may be so, whoever began it, there has to be a way to stop it. */
    mayWater: isDeviceWatering || mayWater(tests),
  };
}
