/*
 * Chooses between the card and the dial for a device that waters, and lays out everything around
 * the dial. The dial is drawn in two passes: `Measured` first reports the free room, then the
 * circle appears at the width taken from it. A short window drops the zone lines below, since the
 * program line names the zone there instead.
 */
import { ProgramLine, ZoneLines } from './run-lines';
import { WateringCard, isShownAsCard } from './watering-card';
import { BluetoothNotice } from '../connection/bluetooth-notice';
import { DelayNotice } from './delay-notice';
import type { DeviceRecord } from '@/schema/device';
import { Measured } from '@/components/measured';
import { View } from '@/components/core';
import { WateringInProgressCircle } from '@/components/svg';
import { ensureConnected } from '@/data/active-device/connect';
import { needsBluetooth } from '@/data/home/body';
import { useIsShortWindow } from '@/components/hooks/short-window';
import { useState } from 'react';
import { useTracked } from '@/db/core';

interface WateringInProgressProps {
  readonly device: DeviceRecord;
}

/** The dial takes the room that there is, so that nobody has to scroll with wet hands. */
function WateringDial({ device }: WateringInProgressProps) {
  const isShort = useIsShortWindow();
  const isDeaf = useTracked(() => needsBluetooth(device));
  // Zero stands for not measured yet and keeps the circle from being drawn. The shorter side
  // counts, so room of 360 by 280 gives a dial of 280 that fits both ways. The circle is
  // positioned absolutely, so its own size doesn't feed back into the box being measured.
  const [width, setWidth] = useState(0);
  return (
    <View style={['flex-grow-1', 'justify-center', { gap: 7 }]}>
      <ProgramLine device={device} isShort={isShort} />
      <Measured
        style={['flex-grow-1', 'center-center', { minHeight: 160, maxHeight: 340 }]}
        onSize={(...size) => setWidth(Math.min(...size))}
      >
        {width > 0 && (
          <View style={['absolute', { width }]}>
            <WateringInProgressCircle device={device} onPress={() => ensureConnected(device)} />
          </View>
        )}
      </Measured>
      {!isShort && <ZoneLines device={device} />}
      <DelayNotice device={device} />
      {isDeaf && <BluetoothNotice />}
    </View>
  );
}

/** What a timer shows while it waters: the dial or, for some controllers, a card. */
export function WateringInProgress({ device }: WateringInProgressProps) {
  // Tracked because the choice also rests on a setting in the store. When it changes, the other
  // view is mounted afresh, and a dial that returns has to measure its room again.
  const isCard = useTracked(() => isShownAsCard(device));
  return isCard ? <WateringCard device={device} /> : <WateringDial device={device} />;
}
