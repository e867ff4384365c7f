import { isConnected, stationHasFlowSensor, zoneName } from '@/data/device';
import { toggleFlow, useFlow } from './flow';
import { ActivityIndicator } from '../../activity-indicator';
import type { DeviceRecord } from '@/schema/device';
import { FlowRate } from './flow-rate';
import { Pressable } from '../../pressable';
import { Text } from '../../text';
import { View } from '../../view';
import { ZoneImage } from '../../zone-image';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ZoneButtonProps {
  readonly device: DeviceRecord;
  readonly station: number;
  /** Runs before the flow is shown or hidden; when it fails, nothing changes. */
  readonly onPress?: () => unknown;
}

/** The picture of the zone that waters. Where its flow can be measured, a press shows it. */
export function ZoneButton({ device, station, onPress }: ZoneButtonProps) {
  const t = useT();
  const { isShown, isLoading } = useFlow(device.id);
  const isReached = useTracked(() => isConnected(device));
  const hasFlow = stationHasFlowSensor(device, station);
  const press = async () => {
    await onPress?.();
    toggleFlow(device, station);
  };
  return (
    <Pressable
      fades
      logId="watering-zone"
      accessibilityLabel={hasFlow ? t('home.watering-details') : zoneName(device, station)}
      accessibilityState={{ expanded: hasFlow ? isShown : undefined, busy: isLoading }}
      style={['w-100%', 'ar-1', 'r-50', 'overflow-hidden', 'center-center']}
      // Whoever looks after the connection has told people why there is none.
      onPress={() => void press().catch(() => {})}
    >
      <ZoneImage device={device} zone={station} style={['absolute', { width: '100%', height: '100%' }]} />
      {hasFlow && <View style={['absolute-fill', 'bg-overlay']} />}
      {isLoading && <ActivityIndicator color="white" />}
      {hasFlow && !isLoading && (isShown && isReached ? <FlowRate device={device} /> : <TapForDetails />)}
    </Pressable>
  );
}

function TapForDetails() {
  const t = useT();
  return (
    <View>
      <Text style="flow-text.unit">{t('home.tap-for-more')}</Text>
      <Text style={['flow-text.unit', 'bold']}>{t('home.watering-details')}</Text>
    </View>
  );
}
