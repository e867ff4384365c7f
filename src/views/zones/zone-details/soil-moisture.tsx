/*
 * Shows the zone's current water level as a gauge on a card that opens the screen for correcting
 * it. The level is worked out anew as time passes, and the same value feeds the gauge and the
 * spoken label.
 */
import { Pressable, Text, View, useIsFixed } from '@/components/core';
import { FillGauge } from '@/components/svg';
import type { PartProps } from '../shown-zone';
import { currentWaterLevel } from '@/data/zones';
import { navigate } from '@/lib/navigation';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** How wet the soil should be; a press leads to where people correct it. */
export function SoilMoisture({ device, zone }: PartProps) {
  const t = useT();
  const level = useNow(() => currentWaterLevel(device, zone));
  const isFixed = useIsFixed();
  const shown = { device_id: device.id, station: zone.station };
  // A level of 0 is known and is spoken as a percentage; undefined alone becomes “unknown”. The
  // hint about correcting is added unless the card is fixed.
  const spoken = `${t('zone.soil-moisture')} ${level === undefined ? t('unknown') : t('percent-format', level)}`;
  return (
    <Pressable
      logId="soil-moisture"
      accessibilityLabel={isFixed ? spoken : `${spoken}, ${t('zone.correct-moisture')}`}
      onPress={() => navigate('zones.soil-moisture-override', shown)}
      style={['card', 'row', 'align-center', { gap: 12 }]}
    >
      <View style={['flex-1', { gap: 2 }]}>
        <Text style="h2">{t('zone.soil-moisture')}</Text>
        {!isFixed && <Text style="text-muted">{t('zone.correct-moisture')}</Text>}
      </View>
      <FillGauge percent={level} size={92} />
    </Pressable>
  );
}
