/*
 * Shows the flow the zone had when it was last measured, in localized units, and offers to measure
 * it again. A press first waits for makeReachable and opens the recalibration screen just when
 * that succeeds.
 */
import { Row, Section, useIsFixed } from '@/components/core';
import type { PartProps } from '../shown-zone';
import { localizeUnit } from '@/locales/units';
import { makeReachable } from '@/views/home/connection/connect';
import { navigate } from '@/lib/navigation';
import { toPrecision } from '@/util/math';
import { useT } from '@/locales/core';

/** How much water flows through the zone, as it was measured last. */
export function FlowSensorData({ device, zone }: PartProps) {
  const t = useT();
  const isFixed = useIsFixed();
  const measured = zone.flow_data?.flow_rate_gpm ?? 0;
  const [unit, rate] = localizeUnit('units/gpm:lpm', measured);
  // A missing flow_data, a missing rate and a rate of 0 all count as not measured: the value is
  // then a dash, and the second row offers a first calibration.
  const isMeasured = measured > 0;
  const measure = async () => {
    if (!(await makeReachable(device.id))) return;
    navigate('zones.recalibrate-flow', { device_id: device.id, station: zone.station });
  };
  return (
    <Section title={t('zone.flow-sensor-data')}>
      <Row title={t('zone.flow-rate')} value={isMeasured ? t(unit, toPrecision(rate, 1)) : '–'} />
      {!isFixed && (
        <Row
          logId="recalibrate-flow"
          title={t(isMeasured ? 'zone.recalibrate-flow-rate' : 'zone.recalibration.start')}
          onPress={() => void measure()}
        />
      )}
    </Section>
  );
}
