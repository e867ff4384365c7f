/*
 * Puts help and the button for testing one zone into a row, along with the help dialog. The row
 * holds no state: whether the button tests or stops follows from mayWater, which the caller gets
 * from useTests. Both actions are started without waiting, and their effect returns through that
 * same prop.
 */
import { Dialog, Icon, Pressable, TestButton, Text, View } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import { stopTests, testZone } from '@/data/onboarding/zones/test-water';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';
import type { useTests } from './use-tests';

const helpModal = 'zone-test-help';

/**
 * Taking the types from useTests keeps the row in step with what that hook returns.
 */
interface TestRowProps extends Pick<ReturnType<typeof useTests>, 'device' | 'mayWater'> {
  readonly station: number;
  /** There is something better to do than to test it once more. */
  readonly isQuiet: boolean;
}

/** What can be done with the zone's water: close to the thumb, and in the same place on each screen about it. */
export function TestRow({ station, device, mayWater, isQuiet }: TestRowProps) {
  const t = useT();
  // Only the help text depends on this; the button and its actions are the same for a hose tap.
  const isTap = deviceIsa(device, 'device-feature/hose-tap');
  // The empty view at the end takes as much width as the help at the start, which keeps the button
  // in the middle. Without it, the button would move to the edge.
  return (
    <View style={['row', 'align-end', 'pb-10']}>
      <View style={['flex-1', 'center-center', { height: 100 }]}>
        <Pressable
          logId="zone-test-help"
          fades
          style={['align-center', 'p-4', { gap: 4 }]}
          onPress={() => showModal(helpModal)}
        >
          <Icon name="help-circle-outline" style="color-water" accessibilityLabel="" />
          <Text style={['text-water', 'text-center']}>{t('onboarding.zone-test.not-right')}</Text>
        </Pressable>
      </View>
      <View style={{ height: 100 }}>
        <TestButton
          testing={mayWater}
          isQuiet={isQuiet}
          onTest={() => void testZone(station)}
          onStop={() => void stopTests()}
        />
      </View>
      <View style="flex-1" />
      <Dialog
        id={helpModal}
        title={t('onboarding.zone-test.not-right')}
        buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
      >
        {t(isTap ? 'onboarding.zone-test.help-hose-tap' : 'onboarding.zone-test.help')}
      </Dialog>
    </View>
  );
}
