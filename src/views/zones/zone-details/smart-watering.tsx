/*
 * Offers two controls for smart watering: a switch that shows whether it is on for the zone, and a
 * row that opens the zone's smart attributes. The switch keeps no state, so what it shows follows
 * the zone record once setSmartWatering has changed it.
 */
import { Row, Switch, Text, View } from '@/components/core';
import type { PartProps } from '../shown-zone';
import { navigate } from '@/navigators/core';
import { setSmartWatering } from '@/data/landscape';
import { useT } from '@/locales/core';

/** Lets smart watering care for the zone. */
export function SmartWateringSwitch({ zone }: PartProps) {
  const t = useT();
  // Just an explicit true counts as on; a zone without the field shows as off.
  const isOn = zone.smart_watering_enabled === true;
  return (
    <Switch
      value={isOn}
      onValueChange={enabled => void setSmartWatering(enabled)}
      logId="smart-watering"
      style={['pv-10', { minHeight: 60 }]}
    >
      <View style={['flex-1', { gap: 2 }]}>
        <Text style="h2">{t('smart-watering')}</Text>
        <Text style="text-muted">{t(isOn ? 'on' : 'off')}</Text>
      </View>
    </Switch>
  );
}

/** Leads to what smart watering knows of the zone. */
export function SmartRow({ device, zone }: PartProps) {
  const t = useT();
  const shown = { device_id: device.id, station: zone.station };
  return (
    <Row
      logId="smart-attributes"
      title={t('zone.smart-attributes')}
      onPress={() => navigate('zones.smart-attributes', shown)}
    />
  );
}
