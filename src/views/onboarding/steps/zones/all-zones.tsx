/*
 * Offers stopping, clearing or testing for all zones together, depending on how their tests stand.
 * Clearing and testing never show at the same time, while stopping can stand beside testing. The
 * buttons only start the work; the outcome comes back through the props.
 */
import { TextButton, View } from '@/components/core';
import { newTests, queueZones, stopTests } from '@/data/onboarding/zones/test-water';
import type { Zone } from '@/schema/device';
import { clearResults } from '@/data/zones/test-states';
import { useT } from '@/locales/core';
import type { useTests } from './use-tests';

interface AllZonesProps extends Pick<ReturnType<typeof useTests>, 'tests' | 'mayWater'> {
  readonly zones: readonly Zone[];
}

/** What can be done with all zones at once. As long as there may be water, it can be stopped. */
export function AllZones({ zones, tests, mayWater }: AllZonesProps) {
  const t = useT();
  // A zone that has not been asked for has no entry and gives undefined here, which the next line
  // looks for.
  const entries = zones.map(({ station }) => tests.entries[station]);
  const isEachAsked = !entries.includes(undefined);
  // With zone 1 a success and zone 2 stopped, and no water, the results can be cleared. If both
  // succeeded, or there are no zones, testing is offered instead.
  const canClear = !mayWater && isEachAsked && entries.some(entry => entry?.status !== 'success');
  return (
    <View style={['row', { gap: 24 }]}>
      {mayWater && (
        <TextButton logId="stop-all" textStyle="text-alarm" onPress={() => void stopTests()}>
          {t('zone-test.stop-all')}
        </TextButton>
      )}
      {canClear && (
        <TextButton logId="clear-all" onPress={() => newTests().update(clearResults)}>
          {t('clear-all')}
        </TextButton>
      )}
      {!canClear && !(mayWater && isEachAsked) && (
        <TextButton logId="test-all" onPress={() => void queueZones(zones.map(({ station }) => station))}>
          {t('zone-test.test-all')}
        </TextButton>
      )}
    </View>
  );
}
