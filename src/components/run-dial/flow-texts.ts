import { type UnitPair, localizeUnit } from '@/locales/units';
import type { DeviceRecord } from '@/schema/device';
import { toPrecision } from '@/util/math';
import { useT } from '@/locales/core';

/** How much water the zone has had and how fast it flows, in the person's units, as far as it is measured. */
export function useFlowTexts({ status }: DeviceRecord): readonly string[] {
  const t = useT();
  const { cycle_volume_gal, flow_rate_gpm } = status?.watering_status?.flow_sensor ?? {};
  const amount = (units: UnitPair, value: number) => {
    const [unit, local] = localizeUnit(units, Math.max(0, value));
    return t(unit, toPrecision(local, 1)).replace(' ', '\u00A0');
  };
  const texts = [
    cycle_volume_gal !== undefined && t('home.water-used', amount('units/gal:l', cycle_volume_gal)),
    flow_rate_gpm !== undefined && amount('units/gpm:lpm', flow_rate_gpm),
  ].filter(text => text !== false);
  return texts.length > 0 ? texts : [t('home.measuring-flow')];
}
