/*
 * Draws the round picture of a zone as a button, with the caller's children and the state of the
 * flow on top. The top layer takes no touches, so a press on the text still reaches the picture
 * below. A press goes through `toggleFlow`, which changes stored state, and `useFlow` brings that
 * state back into the next drawing.
 */
import { isConnected, stationHasFlowSensor, zoneName } from '@/data/device';
import { toggleFlow, useFlow } from './flow';
import { ActivityIndicator } from '../activity-indicator';
import type { DeviceRecord } from '@/schema/device';
import { FlowRate } from './flow-rate';
import { Pressable } from '../pressable';
import type { ReactNode } from 'react';
import { Text } from '../text';
import { View } from '../view';
import { ZoneImage } from '../zone-image';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ZoneButtonProps {
  readonly device: DeviceRecord;
  readonly station: number;
  /** Runs before the flow is shown or hidden; when it fails, nothing changes. */
  readonly onPress?: () => unknown;
  readonly children: ReactNode;
}

/** The picture of the zone that waters. Where its flow can be measured, a press shows it. */
export function ZoneButton({ device, station, onPress, children }: ZoneButtonProps) {
  const t = useT();
  // Both flags are kept per device, not per station, so they carry over when the run moves on to
  // its next station.
  const { isShown, isLoading } = useFlow(device.id);
  // Without a connection the hint takes the place of the flow figures, though the flow still
  // counts as shown.
  const isReached = useTracked(() => isConnected(device));
  const hasFlow = stationHasFlowSensor(device, station);
  // `onPress` is awaited first: if it throws or rejects, `toggleFlow` is not reached. That
  // function reads the stored state itself, so what counts is whether the flow is shown after the
  // wait, not when the button was drawn.
  const press = async () => {
    await onPress?.();
    toggleFlow(device, station);
  };
  return (
    <View style={['w-100%', 'ar-1', 'center-center']}>
      <Pressable
        fades
        logId="watering-zone"
        accessibilityLabel={hasFlow ? t('home.watering-details') : zoneName(device, station)}
        accessibilityState={{ expanded: hasFlow ? isShown : undefined, busy: isLoading }}
        style={['absolute-fill', 'r-50', 'overflow-hidden']}
        // Whoever looks after the connection has told people why there is none.
        onPress={() => void press().catch(() => {})}
      >
        <ZoneImage device={device} zone={station} style={['absolute', { width: '100%', height: '100%' }]} />
        <View style={['absolute-fill', 'bg-overlay']} />
      </Pressable>
      <View pointerEvents="none" style="align-center">
        {children}
        {isLoading && <ActivityIndicator color="white" />}
        {hasFlow && !isLoading && (isShown && isReached ? <FlowRate device={device} /> : <TapForDetails />)}
      </View>
    </View>
  );
}

function TapForDetails() {
  const t = useT();
  return (
    <View>
      <Text allowFontScaling={false} style={['flow-text.unit', { fontSize: 13 }]}>
        {t('home.tap-for-more')}
      </Text>
      <Text allowFontScaling={false} style={['flow-text.unit', 'bold', { fontSize: 13 }]}>
        {t('home.watering-details')}
      </Text>
    </View>
  );
}
