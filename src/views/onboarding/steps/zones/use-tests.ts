import { mayWater, noTests } from '@/data/watering-status/test-states';
import { useRead, useTracked } from '@/db/core';
import { metaWateringStatus } from '@/data/watering-status';
import { read } from '@/db/core';
import { testsOn } from '@/data/zones/tests';
import { useFresh } from '@/components/hooks/fresh';

/** How the tests of the new device stand, brought up to date whenever people come back to them. */
export function useTests() {
  const device = useRead('onboarding.current-device') ?? {};
  const id = device.id ?? '';
  const tests = useRead(['forms', 'zone-tests', id]) ?? noTests;
  useFresh({ ...device, id }, signal => testsOn(id).catchUp(signal));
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
