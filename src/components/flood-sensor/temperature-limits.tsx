/*
 * Draws a number field for each of the two limits and, below them, either a hint or a warning
 * about their order. The caller holds both values: a change goes up through onValueChange and
 * comes back in `value`, from which the order is checked again.
 */
import { type Limits, isInOrder, thresholdRange } from '@/data/onboarding/flood-sensors/limits';
import { Notice } from '../notice';
import { NumberField } from '../inputs/number-field';
import { Text } from '../text';
import { View } from '../view';
import { useT } from '@/locales/core';

interface TemperatureLimitsProps {
  readonly value: Limits;
  /** Gets one of them at a time. */
  readonly onValueChange: (changed: Partial<Limits>) => void;
}

/**
 * The keys are the field names of Limits, so one name picks the label, the value and the property
 * that is reported.
 */
const labels = {
  low_temp_f: 'flood-sensor.settings.low-temp',
  high_temp_f: 'flood-sensor.settings.high-temp',
} as const;

/** How cold and how warm it may get before a flood sensor warns. */
export function TemperatureLimits({ value, onValueChange }: TemperatureLimitsProps) {
  const t = useT();
  // A field that gives undefined reports nothing, so the caller keeps the last limit. Limits in
  // the wrong order are still reported; the warning does not hold them back.
  return (
    <>
      <View style={['row', { gap: 12, alignItems: 'flex-end' }]}>
        {(['low_temp_f', 'high_temp_f'] as const).map(name => (
          <View key={name} style="flex-1">
            <NumberField
              label={t(labels[name])}
              unit="units/f:c"
              precision={0}
              range={thresholdRange}
              value={value[name]}
              onValueChange={limit => limit !== undefined && onValueChange({ [name]: limit })}
            />
          </View>
        ))}
      </View>
      {isInOrder(value) ? (
        <Text style="text-muted">{t('flood-sensor.settings.set-temp-settings')}</Text>
      ) : (
        <Notice look="warning">{t('flood-sensor.settings.ensure-temp-order')}</Notice>
      )}
    </>
  );
}
