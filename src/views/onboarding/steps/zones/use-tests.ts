import { areOpen, noTests } from '@/data/zones/test-states';
import { mayBeWatering } from '@/data/water';
import { testsOn } from '@/data/zones/tests';
import { useFresh } from '@/components/hooks/fresh';
import { useNow } from '@/components/live';
import { useRead } from '@/db/core';

/** How the tests of the new device stand, brought up to date whenever people come back to them. */
export function useTests() {
  const device = useRead('onboarding.current-device') ?? {};
  const id = device.id ?? '';
  const tests = useRead(['forms', 'zone-tests', id]) ?? noTests;
  useFresh({ ...device, id }, signal => testsOn(id).catchUp(signal));
  const isWatering = useNow(() => mayBeWatering(id));
  return {
    device: { ...device, id },
    tests,
    /** As long as that may be so, whoever began it, there has to be a way to stop it. */
    mayWater: isWatering || areOpen(tests),
  };
}
