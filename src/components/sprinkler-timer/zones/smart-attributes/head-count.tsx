import { Page, StepperButtons, TestButton, Text, View, WateringTimeRemaining } from '@/components/core';
import { type SmartAttributeEditorOptions, useEdited } from './editor';
import type { DeviceRecord } from '@/schema/device';
import { clamp } from '@/util/math';
import { metaWateringStatus } from '@/data/watering-status';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

const most = 99;

/** Long enough to walk to the zone and look. */
const testMinutes = 2;

interface HeadCountEditorOptions extends SmartAttributeEditorOptions {
  readonly device: DeviceRecord;
  /** With the water on for a moment, people see all of the zone's sprinklers. */
  readonly water: {
    readonly start: (station: number, minutes: number) => unknown;
    readonly stop: () => unknown;
    /** It may be on, though the device has not said so: people must be able to stop it. */
    readonly mayWater: boolean;
  };
}

/** How many sprinklers the zone has. */
export function HeadCountEditor({ device, water, ...options }: HeadCountEditorOptions) {
  const t = useT();
  const { zone, name, change } = useEdited(options);
  const isWatering = useTracked(() => metaWateringStatus(device).isWatering);
  const { num_sprinklers: count = 0 } = zone;
  const step = (by: number) => change({ zone: { num_sprinklers: clamp(count + by, 0, most) } });
  return (
    <Page
      contentStyle={['align-center', { gap: 20 }]}
      footer={
        <View style="align-center">
          <TestButton
            testing={isWatering || water.mayWater}
            onTest={() => water.start(options.station, testMinutes)}
            onStop={water.stop}
          />
        </View>
      }
    >
      <Text accessibilityRole="header" style="h1">
        {t('smart-attributes.head-count.what-head-count?', name)}
      </Text>
      <View style={['row', 'align-center', { gap: 24 }]}>
        <Text accessibilityLiveRegion="polite" style={['display-1', { minWidth: 90 }]}>
          {count}
        </Text>
        <StepperButtons onIncrease={() => step(1)} onDecrease={() => step(-1)} />
      </View>
      <Text style={['text-muted', 'text-center', { maxWidth: 360 }]}>
        {t('smart-attributes.head-count.how-to-test')}
      </Text>
      <WateringTimeRemaining device={device} />
    </Page>
  );
}
