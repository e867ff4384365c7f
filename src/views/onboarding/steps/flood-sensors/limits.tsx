import {
  type Limits,
  defaultThresholds,
  isInOrder,
  saveLimits,
} from '@/data/onboarding/flood-sensors/limits';
import { Section, Switch, Text, View } from '@/components/core';
import { StepScreen } from '../../step-screen';
import { TemperatureLimits } from '@/components/flood-sensor/temperature-limits';
import { read } from '@/db/core';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** When the sensor warns, beside water. */
export function FsSettingsScreen() {
  const t = useT();
  const [{ temp_alarm_thresholds: known, auto_shutoff = false }] = useState(() =>
    read('onboarding.current-device', {}),
  );
  const [limits, setLimits] = useState<Limits>({ ...defaultThresholds, ...known });
  const [shutsOff, setShutsOff] = useState(auto_shutoff);
  return (
    <StepScreen
      question={t('flood-sensor.settings.question')}
      why={t('flood-sensor.settings.always-when-wet')}
      next={{
        label: t('next'),
        disabled: !isInOrder(limits),
        onPress: () => void saveLimits(limits, shutsOff),
      }}
    >
      <Section title={t('temp-alert-settings')}>
        <View style={['pv-16', { gap: 10 }]}>
          <TemperatureLimits
            value={limits}
            onValueChange={changed => setLimits(before => ({ ...before, ...changed }))}
          />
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
