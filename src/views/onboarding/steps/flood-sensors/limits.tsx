import { Notice, NumberField, Section, Switch, Text, View } from '@/components/core';
import { defaultThresholds, setLimits, thresholdRange } from '@/data/onboarding/flood-sensors/limits';
import { StepScreen } from '../../step-screen';
import { read } from '@/db/core';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** When the sensor warns, beside water. */
export function FsSettingsScreen() {
  const t = useT();
  const [{ temp_alarm_thresholds: known, auto_shutoff = false }] = useState(() =>
    read('onboarding.current-device', {}),
  );
  const [low = defaultThresholds.low_temp_f, setLow] = useState(known?.low_temp_f);
  const [high = defaultThresholds.high_temp_f, setHigh] = useState(known?.high_temp_f);
  const [shutsOff, setShutsOff] = useState(auto_shutoff);
  const isInOrder = high >= low;
  return (
    <StepScreen
      question={t('flood-sensor.settings.question')}
      why={t('flood-sensor.settings.always-when-wet')}
      next={{
        label: t('next'),
        disabled: !isInOrder,
        onPress: () => void setLimits({ low_temp_f: low, high_temp_f: high }, shutsOff),
      }}
    >
      <Section title={t('temp-alert-settings')}>
        <View style={['pv-16', { gap: 10 }]}>
          <View style={['row', { gap: 12 }]}>
            <View style="flex-1">
              <NumberField
                label={t('flood-sensor.settings.low-temp')}
                unit="units/f:c"
                precision={0}
                range={thresholdRange}
                value={low}
                onValueChange={setLow}
              />
            </View>
            <View style="flex-1">
              <NumberField
                label={t('flood-sensor.settings.high-temp')}
                unit="units/f:c"
                precision={0}
                range={thresholdRange}
                value={high}
                onValueChange={setHigh}
              />
            </View>
          </View>
          {isInOrder ? (
            <Text style="text-muted">{t('flood-sensor.settings.set-temp-settings')}</Text>
          ) : (
            <Notice look="warning">{t('flood-sensor.settings.ensure-temp-order')}</Notice>
          )}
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
