/*
 * Passes the zone's device id and station to the smart attributes screen when its single row is
 * pressed, and keeps no state of its own.
 */
import type { PartProps } from '../shown-zone';
import { Row } from '@/components/core';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

/** Leads to what smart watering knows of the zone. */
export function SmartRow({ device, zone }: PartProps) {
  const t = useT();
  const shown = { device_id: device.id, station: zone.station };
  return (
    <Row
      logId="smart-attributes"
      title={t('smart-attributes')}
      onPress={() => navigate('zones.smart-attributes', shown)}
    />
  );
}
