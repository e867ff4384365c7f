import { Button, Icon, Text, View } from '@/components/core';
import { OneZoneModal, showOneZoneModal } from './one-zone-modal';
import { read, useTracked } from '@/db/core';
import { RainDelayControls, besideOthers } from '../rain-delay/rain-delay-controls';
import type { ReactNode } from 'react';
import { makeReachable } from '../connection/connect';
import { navigate } from '@/navigators/core';
import { showNoZonesModal } from '../modals/zones-modals';
import { useT } from '@/locales/core';

interface ManualControlsProps {
  readonly deviceId: string;
  /** What to do first where the device can't water as it is. */
  readonly wayOut?: ReactNode;
}

const zonesOf = (deviceId: string) => read(['records', 'devices', deviceId, 'zones'], []);

/** Makes sure that the device can be told, then asks what to water. */
async function waterNow(deviceId: string): Promise<void> {
  if (!(await makeReachable(deviceId))) return;
  const count = zonesOf(deviceId).length;
  if (count === 0) showNoZonesModal();
  else if (count === 1) showOneZoneModal();
  else navigate('home.manual-watering-multiple-stations', { device_id: deviceId });
}

const DropAndText = ({ children }: { readonly children: string }) => (
  <View style={['row', 'align-center', { gap: 8 }]}>
    <Icon name="water" style={['icon-fs-20', 'color-ink']} accessibilityLabel="" />
    <Text style={['fs-17', 'bold', 'text-ink']}>{children}</Text>
  </View>
);

/** What people can do while nothing is watered. */
export function ManualControls({ deviceId, wayOut }: ManualControlsProps) {
  const t = useT();
  const hasOneZone = useTracked(() => zonesOf(deviceId).length === 1);
  const isMain = wayOut === undefined;
  const text = t('home.water-manually');
  return (
    <>
      {wayOut}
      <View style={isMain ? { gap: 10 } : ['row', 'wrap', { gap: 10 }]}>
        <Button
          look={isMain ? 'main' : 'outline'}
          logId="WaterManually"
          containerStyle={besideOthers}
          style="ph-4"
          onPress={() => void waterNow(deviceId)}
        >
          {isMain ? <DropAndText>{text}</DropAndText> : text}
        </Button>
        <RainDelayControls deviceId={deviceId} />
      </View>
      {hasOneZone && <OneZoneModal deviceId={deviceId} />}
    </>
  );
}
