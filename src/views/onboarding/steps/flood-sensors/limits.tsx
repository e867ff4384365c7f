/*
 * Asks for a sensor's temperature limits and for its shut-off setting. The limits go through
 * enterLimit and come back through enteredLimits, while the switch is held in local state until
 * saveLimits gets it.
 */
import { Section, View, finishTyping } from '@/components/core';
import { enterLimit, enteredLimits, isInOrder, saveLimits } from '@/data/onboarding/flood-sensors/limits';
import { useRead, useTracked } from '@/db/core';
import { ShutOffSwitch } from '@/components/flood-sensor/shut-off-switch';
import { StepScreen } from '../../step-screen';
import { TemperatureLimits } from '@/components/flood-sensor/temperature-limits';
import { isCloudCapable } from '@/data/device';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** When the sensor warns, beside water. */
export function FsSettingsScreen() {
  const t = useT();
  const limits = useTracked(enteredLimits);
  const device = useRead('onboarding.current-device') ?? {};
  // Changes only the explanation under the question; people can go on either way.
  const isMute = useTracked(() => !isCloudCapable({ id: '', ...device }));
  // The record gives just the starting value, so a later change to it doesn't overturn what people
  // have set here.
  const [shutsOff, setShutsOff] = useState(() => device.auto_shutoff ?? false);
  const next = () => {
    // Typing has to end before the save: saveLimits is handed the switch alone, so the limits must
    // have been entered by then.
    finishTyping();
    void saveLimits(shutsOff);
  };
  return (
    <StepScreen
      question={t('flood-sensor.settings.question')}
      why={t(isMute ? 'onboarding.flood-sensors.mute' : 'flood-sensor.settings.always-when-wet')}
      next={{ label: t('next'), disabled: !isInOrder(limits), onPress: next }}
    >
      <Section title={t('temp-alert-settings')}>
        <View style={['pv-16', { gap: 10 }]}>
          <TemperatureLimits value={limits} onValueChange={enterLimit} />
        </View>
      </Section>
      <Section title={t('flood-sensor.settings.when-wet')}>
        <ShutOffSwitch sensor={device} value={shutsOff} onValueChange={setShutsOff} />
      </Section>
    </StepScreen>
  );
}
