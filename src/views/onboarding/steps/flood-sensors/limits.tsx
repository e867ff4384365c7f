import { Section, Switch, Text, View, finishTyping } from '@/components/core';
import { enterLimit, enteredLimits, isInOrder, saveLimits } from '@/data/onboarding/flood-sensors/limits';
import { read, useTracked } from '@/db/core';
import { StepScreen } from '../../step-screen';
import { TemperatureLimits } from '@/components/flood-sensor/temperature-limits';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** When the sensor warns, beside water. */
export function FsSettingsScreen() {
  const t = useT();
  const limits = useTracked(enteredLimits);
  const [shutsOff, setShutsOff] = useState(() => read('onboarding.current-device')?.auto_shutoff ?? false);
  const next = () => {
    finishTyping();
    void saveLimits(shutsOff);
  };
  return (
    <StepScreen
      question={t('flood-sensor.settings.question')}
      why={t('flood-sensor.settings.always-when-wet')}
      next={{ label: t('next'), disabled: !isInOrder(limits), onPress: next }}
    >
      <Section title={t('temp-alert-settings')}>
        <View style={['pv-16', { gap: 10 }]}>
          <TemperatureLimits value={limits} onValueChange={enterLimit} />
        </View>
      </Section>
      <Section title={t('flood-sensor.settings.when-wet')}>
        <Switch value={shutsOff} onValueChange={setShutsOff}>
          <View style={['flex-1', 'pv-10', { gap: 2 }]}>
            <Text style="base-text">{t('flood-sensor.settings.auto-shut-off')}</Text>
            <Text style="text-muted">{t('flood-sensor.settings.auto-shut-off-description')}</Text>
          </View>
        </Switch>
      </Section>
    </StepScreen>
  );
}
