/*
 * Decides which controls home offers for a device that is not watering. Missing rights come first
 * and replace everything, even a way out given by the parent. Next, a device that needs Bluetooth
 * gets a notice and a button for that; any other gets manual watering beside the rain delay. A
 * press on watering first makes the device reachable and then opens what suits the number of its
 * zones.
 */
import { Button, Icon, Text, TextButton, View, useLoadAgain } from '@/components/core';
import { RainDelayControls, besideOthers } from '../rain-delay/rain-delay-controls';
import { isRightKnown, mayOnlyLook } from '@/data/device/access';
import { readDevice, useTracked } from '@/db/core';
import { BluetoothButton } from '../states/ways-out';
import { BluetoothNotice } from '../connection/bluetooth-notice';
import type { ReactNode } from 'react';
import { fullName } from '@/data/device';
import { makeReachable } from '../connection/connect';
import { navigate } from '@/lib/navigation';
import { needsBluetooth } from '@/data/home/body';
import { showNothingToWaterModal } from '../modals/zones-modals';
import { showOneZoneModal } from './one-zone-modal';
import { useT } from '@/locales/core';

/** Makes sure that the device can be told, then asks what to water. */
async function waterNow(deviceId: string): Promise<void> {
  // When the device can't be reached this ends here, and no question about zones is opened.
  if (!(await makeReachable(deviceId))) return;
  // Read after the wait, so that zones which arrived or changed while connecting are counted. A
  // record without a list counts as one with no zones.
  const { zones = [] } = readDevice(deviceId);
  if (zones.length === 0) showNothingToWaterModal();
  else if (zones.length === 1) showOneZoneModal();
  else navigate('home.manual-watering-multiple-stations', { device_id: deviceId });
}

const DropAndText = ({ children }: { readonly children: string }) => (
  <View style={['row', 'align-center', { gap: 8 }]}>
    <Icon name="water" style={['icon-fs-20', 'color-ink']} accessibilityLabel="" />
    <Text style={['fs-17', 'bold', 'text-ink']}>{children}</Text>
  </View>
);

/** Why nothing is offered: the device's owner has decided so, or the cloud has not told what they decided. */
function NothingOffered({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  // Tells the two reasons apart: while the right is unknown a button loads it again, and once it
  // is known the text names the device.
  const isTold = useTracked(() => isRightKnown(readDevice(deviceId)));
  const [text, load, isLoading] = useLoadAgain('device_authorizations', deviceId);
  if (!isTold) {
    return (
      <TextButton logId="load-rights" disabled={isLoading} onPress={load}>
        {text}
      </TextButton>
    );
  }
  return (
    <Text style={['text-muted', 'text-center', 'pb-4']}>
      {t('may-only-look', fullName(readDevice(deviceId)))}
    </Text>
  );
}

interface ManualControlsProps {
  readonly deviceId: string;
  /** What to do first where the device can't water as it is. */
  readonly wayOut?: ReactNode;
}

/** What people can do while nothing is watered. */
export function ManualControls({ deviceId, wayOut }: ManualControlsProps) {
  const t = useT();
  const isFixed = useTracked(() => mayOnlyLook(deviceId));
  const isDeaf = useTracked(() => needsBluetooth(readDevice(deviceId)));
  // With a way out above it, watering is no longer the main action: its button turns to an
  // outline, loses the drop, and shares a wrapping row with the rain delay instead of the wider
  // layout.
  const isMain = wayOut === undefined;
  const look = isMain ? 'main' : 'outline';
  const text = t('home.water-manually');
  // This return stands below the hooks on purpose: React needs them called in the same order on
  // every render, also when the right changes.
  if (isFixed) return <NothingOffered deviceId={deviceId} />;
  return (
    <>
      {wayOut}
      {isDeaf ? (
        <>
          <BluetoothNotice />
          <BluetoothButton deviceId={deviceId} look={look} />
        </>
      ) : (
        <View style={isMain ? { gap: 10 } : ['row', 'wrap', { gap: 10 }]}>
          <Button
            look={look}
            logId="WaterManually"
            containerStyle={besideOthers}
            style="ph-4"
            onPress={() => void waterNow(deviceId)}
          >
            {isMain ? <DropAndText>{text}</DropAndText> : text}
          </Button>
          <RainDelayControls deviceId={deviceId} />
        </View>
      )}
    </>
  );
}
