/*
 * Shows a dialog that follows the stored alarm state instead of being opened by a screen. It lists
 * the sensors of the new alarm, each with its alarms joined in one heading, and adds advice if at
 * least one of them is in water. Both buttons and a close request dismiss the alarm; the main
 * button also leads to the alerts.
 */
import { Dialog, Text, View } from '@/components/core';
import { alarmModal, dismissAlarm, isTellingAlarm, sensorsInNewAlarm } from '@/data/flood-sensors/alarm';
import { alarmsOf, isInWater, sensorTitle } from '@/data/flood-sensors';
import { closeModal, useTracked } from '@/db/core';
import { Picture } from '@/components/art/picture';
import { navigate } from '@/lib/navigation';
import { useIsShortWindow } from '@/components/hooks/short-window';
import { useT } from '@/locales/core';

/** Comes up by itself over whatever people are doing as soon as a sensor reports water, heat or frost. */
export function FloodSensorModal() {
  const t = useT();
  const visible = useTracked(isTellingAlarm);
  const sensors = useTracked(sensorsInNewAlarm);
  // In a short window the picture is left out, which leaves the room to the text and the buttons.
  const isShort = useIsShortWindow();
  // Passes on the sensors of this render, so what is dismissed is what the dialog lists.
  const dismiss = () => dismissAlarm(sensors);
  const openAlerts = () => {
    // Going to the alerts dismisses the alarm just as closing does. Both this and `closeModal`
    // come before the navigation, so that the dialog doesn't stay over the screen that opens.
    dismiss();
    closeModal();
    navigate('flood-sensor', { screen: 'fs-alerts.core' });
  };
  return (
    <Dialog
      id={alarmModal}
      visible={visible}
      title={t('flood-sensor.modal.title')}
      onRequestClose={dismiss}
      contentStyle="align-center"
      buttons={[
        { label: t('close'), logId: 'IgnoreFSAlarm', onPress: dismiss },
        {
          label: t('flood-sensor.modal.see-alert'),
          logId: 'FSNavigateToAlarm',
          look: 'main',
          onPress: openAlerts,
        },
      ]}
    >
      {!isShort && <Picture name="red-alert" size={72} />}
      {sensors.map(sensor => (
        <View key={sensor.id} style="align-center">
          <Text style={['h2', 'text-center']}>
            {alarmsOf(sensor)
              .map(alarm =>
                t(alarm === 'temp' ? 'flood-sensor.alert.temp-alert' : `push.${alarm}-alarm.title`),
              )
              .join(', ')}
          </Text>
          <Text style={['base-text', 'text-center']}>{sensorTitle(sensor)}</Text>
        </View>
      ))}
      {sensors.some(isInWater) && (
        <Text style={['base-text', 'text-center']}>{t('flood-sensor.alert.what-to-do')}</Text>
      )}
    </Dialog>
  );
}
