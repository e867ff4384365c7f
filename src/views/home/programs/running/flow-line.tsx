/*
 * Writes the water used and the flow rate in local units. Starting the stream gives nothing back
 * here: the numbers are read from the status in the device record, so the line changes when its
 * parent passes a newer record.
 */
import { type UnitPair, localizeUnit } from '@/locales/units';
import type { DeviceRecord } from '@/schema/device';
import { Text } from '@/components/core';
import { startStream } from '@/data/flow-data';
import { toPrecision } from '@/util/math';
import { useEffect, useEffectEvent } from 'react';
import { useIsShown } from '@/components/impl/shown';
import { useT } from '@/locales/core';

/** How much water the zone has had and how fast it flows. The device reports it until people leave the screen. */
export function FlowLine({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const isShown = useIsShown();
  const ask = useEffectEvent(() => startStream(device));
  // The effect hangs on the id and not on the record, so a new reading does not ask for the stream
  // again. The effect event still sees the latest record.
  useEffect(() => {
    if (isShown) ask();
  }, [device.id, isShown]);

  const { cycle_volume_gal, flow_rate_gpm } = device.status?.watering_status?.flow_sensor ?? {};
  const amount = (units: UnitPair, value = 0) => {
    // A missing or negative reading counts as 0.
    const [unit, local] = localizeUnit(units, Math.max(0, value));
    return t(unit, toPrecision(local, 1)).replace(' ', '\u00A0');
  };
  const used = t('home.water-used', amount('units/gal:l', cycle_volume_gal));
  return (
    <Text style={['text-muted', 'tabular']}>{`${used} · ${amount('units/gpm:lpm', flow_rate_gpm)}`}</Text>
  );
}
