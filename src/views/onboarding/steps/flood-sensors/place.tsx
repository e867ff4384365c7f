import { TextButton, View } from '@/components/core';
import { identifySensor, saveRoom } from '@/data/onboarding/flood-sensors/place';
import { RoomChoice } from '@/components/flood-sensor/room-choice';
import { StepScreen } from '../../step-screen';
import { read } from '@/db/core';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** Lets the sensor blink, and asks in which room that is. */
export function FsDeviceLocationScreen() {
  const t = useT();
  const [room, setRoom] = useState(() => read('onboarding.current-device')?.location_name);
  return (
    <StepScreen
      question={t('flood-sensor.settings.select-location')}
      why={t('onboarding.flood-sensors.locate-blinking-sensor')}
      focus={identifySensor}
      next={{
        label: t('next'),
        disabled: room === undefined || room === '',
        onPress: () => void saveRoom(room ?? ''),
      }}
    >
      <View style={['card', 'pv-0']}>
        <RoomChoice value={room} onValueChange={setRoom} />
      </View>
      <View style="align-center">
        <TextButton logId="blink" onPress={identifySensor}>
          {t('onboarding.flood-sensors.blink-again')}
        </TextButton>
      </View>
    </StepScreen>
  );
}
