/*
 * Shows two readings of a device's flow sensor, the volume of the cycle and the current rate, each
 * converted to the local unit before it is rounded and labelled.
 */
import { type TextKey, useT } from '@/locales/core';
import { type UnitPair, localizeUnit } from '@/locales/units';
import type { DeviceRecord } from '@/schema/device';
import { Text, TextPart } from '../../text';
import { View } from '../../view';
import { toPrecision } from '@/util/math';

interface ReadingProps {
  readonly value: number | undefined;
  readonly unit: UnitPair;
  /**
   * Needs an entry for each unit that the pair can turn into; the type does not check this.
   */
  readonly labels: Readonly<Record<string, TextKey>>;
}

/** A figure in the person's units with the name of its unit. */
function Reading({ value = 0, unit, labels }: ReadingProps) {
  const t = useT();
  // A missing reading counts as 0 and a negative one is raised to 0, so -0.3 shows as 0.
  const [local, amount] = localizeUnit(unit, Math.max(0, value));
  return (
    <Text allowFontScaling={false} style="flow-text.unit">
      <TextPart style={['flow-text.value', 'fs-17']}>{toPrecision(amount, 1)}</TextPart> {t(labels[local])}
    </Text>
  );
}

/** How much water the station has used, and how fast it flows. */
export function FlowRate({ device }: { readonly device: DeviceRecord }) {
  // Any gap on the way to the sensor leaves both values undefined, and both readings then show 0.
  const { cycle_volume_gal, flow_rate_gpm } = device.status?.watering_status?.flow_sensor ?? {};
  return (
    <View style="align-center">
      <Reading
        value={cycle_volume_gal}
        unit="units/gal:l"
        labels={{ 'units/gal': 'gallons-used', 'units/l': 'liters-used' }}
      />
      <Reading
        value={flow_rate_gpm}
        unit="units/gpm:lpm"
        labels={{ 'units/gpm': 'gpm', 'units/lpm': 'lpm' }}
      />
    </View>
  );
}
