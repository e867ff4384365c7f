/*
 * Asks in which room the device at `onboarding.current-device` is, and hands the answer to
 * `saveRoom`. The choice stays in local state until people press next, so picking another room
 * first changes nothing stored. `identifySensor` serves both as the `focus` of the step and as the
 * action of the button that repeats it.
 */
import { TextButton, View } from '@/components/core';
import { identifySensor, saveRoom } from '@/data/onboarding/flood-sensors/place';
import { read, useRead, useTracked } from '@/db/core';
import { RoomChoice } from '@/components/flood-sensor/room-choice';
import { StepScreen } from '../../step-screen';
import { fmtMac } from '@/util/strings';
import { isCloudCapable } from '@/data/device';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** Lets the sensor blink, and asks in which room that is. Without a hub nobody can make it: its label tells which it is. */
export function FsDeviceLocationScreen() {
  const t = useT();
  // The initializer runs once, on mount: a name stored later doesn't replace what was picked here.
  const [room, setRoom] = useState(() => read('onboarding.current-device')?.location_name);
  const device = useRead('onboarding.current-device');
  // The empty id comes first so that an id of the device overrides it. Without a device the spread
  // adds nothing.
  const canBlink = useTracked(() => isCloudCapable({ id: '', ...device }));
  return (
    <StepScreen
      question={t('flood-sensor.settings.select-location')}
      why={
        canBlink
          ? t('onboarding.flood-sensors.locate-blinking-sensor')
          : t('onboarding.flood-sensors.by-label', fmtMac(device?.mac_address))
      }
      focus={identifySensor}
      next={{
        label: t('next'),
        disabled: room === undefined || room === '',
        // Next is disabled for undefined and for an empty name, so the fallback is there for the
        // type.
        onPress: () => void saveRoom(room ?? ''),
      }}
    >
      <View style={['card', 'pv-0']}>
        <RoomChoice value={room} onValueChange={setRoom} />
      </View>
      {canBlink && (
        <View style="align-center">
          <TextButton logId="blink" onPress={identifySensor}>
            {t('onboarding.flood-sensors.blink-again')}
          </TextButton>
        </View>
      )}
    </StepScreen>
  );
}
