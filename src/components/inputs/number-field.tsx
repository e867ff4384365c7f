import { TextField, type TextFieldProps } from './text-field';
import { numberToText, textToNumber } from './number-text';
import { Platform } from 'react-native';
import { Text } from '../text';
import type { UnitKey } from '@/locales/units';
import { t } from '@/locales/core';
import { useState } from 'react';
import { useTracked } from '@/db/core';

interface NumberFieldProps extends Omit<TextFieldProps, 'value' | 'onValueChange' | 'defaultValue'> {
  /** The number in the unit that it is stored in. */
  readonly value: number | undefined;
  /** Gets undefined as long as what is entered is no number. */
  readonly onValueChange: (value: number | undefined) => void;
  readonly defaultValue?: number;
  /** The unit of the value, or a pair such as "units/f:c" to show it in the person's own. */
  readonly unit?: UnitKey;
  readonly showsUnit?: boolean;
  /** The decimal places that are shown. */
  readonly precision?: number;
}

/** Below zero there is need of a minus, which the iPhone's pad of figures lacks. */
const canBeBelowZero = (unit: UnitKey | undefined) => unit !== undefined && /\/[fc](:|$)/.test(unit);

/** A number to enter, with a point or a comma. What is being typed stays as it is typed. */
export function NumberField({
  value,
  onValueChange,
  defaultValue,
  unit,
  showsUnit = unit !== undefined,
  precision,
  label,
  onBlur,
  ...props
}: NumberFieldProps) {
  const [typed, setTyped] = useState<{ readonly text: string; readonly value: number | undefined }>();
  const stored = useTracked(() => numberToText(value ?? defaultValue, unit, precision));
  const unitText = useTracked(() => (unit === undefined ? '' : t(unit, undefined).trim()));
  const isTyping = typed !== undefined && typed.value === value;
  return (
    <TextField
      keyboardType={Platform.OS === 'ios' && canBeBelowZero(unit) ? 'numbers-and-punctuation' : 'numeric'}
      accessibilityLabel={showsUnit ? `${label ?? ''} ${unitText}`.trim() : label}
      {...props}
      label={label}
      value={isTyping ? typed.text : stored}
      onValueChange={(text = '') => {
        const number = textToNumber(text, unit);
        setTyped({ text, value: number });
        onValueChange(number);
      }}
      onBlur={event => {
        setTyped(undefined);
        onBlur?.(event);
      }}
      trailing={showsUnit && <Text style={['text-muted', 'pe-4']}>{unitText}</Text>}
    />
  );
}
