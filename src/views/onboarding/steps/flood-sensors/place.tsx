import { RadioList, TextButton, TextField, View } from '@/components/core';
import { identifySensor, roomNames, saveRoom } from '@/data/onboarding/flood-sensors/place';
import { read, useTracked } from '@/db/core';
import { StepScreen } from '../../step-screen';
import { useState } from 'react';
import { useT } from '@/locales/core';

const elsewhere = 'elsewhere';

/** Lets the sensor blink, and asks in which room that is. */
export function FsDeviceLocationScreen() {
  const t = useT();
  const rooms = useTracked(roomNames);
  const [room, setRoom] = useState(() => read('onboarding.current-device')?.location_name);
  const [typed = '', setTyped] = useState<string>();
  const isElsewhere = room === elsewhere;
  const name = isElsewhere ? typed.trim() : room;
  return (
    <StepScreen
      question={t('flood-sensor.settings.select-location')}
      why={t('onboarding.flood-sensors.locate-blinking-sensor')}
      focus={identifySensor}
      next={{
        label: t('next'),
        disabled: name === undefined || name === '',
        onPress: () => void saveRoom(name ?? ''),
      }}
    >
      <View style={['card', 'pv-0']}>
        <RadioList
          accessibilityLabel={t('flood-sensor.settings.select-location')}
          logId="room"
          value={room}
          onValueChange={setRoom}
          choices={[...new Set([...rooms, ...(room === undefined || isElsewhere ? [] : [room])])]
            .map((value): Parameters<typeof RadioList<string>>[0]['choices'][number] => ({
              value,
              title: value,
            }))
            .concat({
              value: elsewhere,
              title: t('flood-sensor.settings.custom-location'),
              details: (
                <TextField
                  label={t('flood-sensor.settings.custom-location-name')}
                  value={typed}
                  onValueChange={setTyped}
                  autoCapitalize="sentences"
                />
              ),
            })}
        />
      </View>
      <View style="align-center">
        <TextButton logId="blink" onPress={identifySensor}>
          {t('onboarding.flood-sensors.blink-again')}
        </TextButton>
      </View>
    </StepScreen>
  );
}
