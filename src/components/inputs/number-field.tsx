import { TextField, type TextFieldProps } from './text-field';
import { beginTyping, endTyping } from './typing';
import { isWithin, numberToText, textToNumber } from './number-text';
import { useEffect, useId, useState } from 'react';
import { Platform } from 'react-native';
import { Text } from '../text';
import type { UnitKey } from '@/locales/units';
import { clamp } from '@/util/math';
import { t } from '@/locales/core';
import { useTracked } from '@/db/core';

interface NumberFieldProps extends Omit<TextFieldProps, 'value' | 'onValueChange' | 'defaultValue'> {
  /** The number in the unit that it is stored in. */
  readonly value: number | undefined;
  /** Gets the number once the field is left, and undefined when what was entered is none. */
  readonly onValueChange: (value: number | undefined) => void;
  readonly defaultValue?: number;
  /** The unit of the value, or a pair such as "units/f:c" to show it in the person's own. */
  readonly unit?: UnitKey;
  readonly showsUnit?: boolean;
  /** The decimal places that are shown. */
  readonly precision?: number;
  /** What lies outside is not handed on: it stays in the field, with a line that says what is possible. */
  readonly range?: readonly [from: number, to: number];
}

interface Typed {
  readonly text: string;
  /** The value that it is to replace. */
  readonly value: number | undefined;
  readonly isOutside: boolean;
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
  range = [-Infinity, Infinity],
  label,
  onBlur,
  trailing,
  ...props
}: NumberFieldProps) {
  const id = useId();
  const [typed, setTyped] = useState<Typed>();
  const shownAs = (number: number | undefined) => numberToText(number, unit, precision);
  const stored = useTracked(() => shownAs(value ?? defaultValue));
  const unitText = useTracked(() => (unit === undefined ? '' : t(unit, undefined).trim()));
  // What is being typed stays, also when the record arrives only now; what was left as impossible gives way to news.
  const current = typed?.isOutside === true && typed.value !== value ? undefined : typed;
  useEffect(() => () => endTyping(id), [id]);

  const leave = (text: string) => {
    endTyping(id);
    const number = textToNumber(text, unit);
    const isOutside = number !== undefined && !isWithin(text, range.map(shownAs));
    setTyped(isOutside ? { text, value, isOutside } : undefined);
    if (!isOutside) onValueChange(number === undefined ? undefined : clamp(number, ...range));
  };
  return (
    <TextField
      keyboardType={Platform.OS === 'ios' && canBeBelowZero(unit) ? 'numbers-and-punctuation' : 'numeric'}
      accessibilityLabel={showsUnit ? `${label ?? ''} ${unitText}`.trim() : label}
      error={current?.isOutside === true ? t('number-range', ...range.map(shownAs)) : undefined}
      {...props}
      label={label}
      keepsEmpty
      value={current?.text ?? stored}
      onValueChange={(text = '') => {
        setTyped({ text, value, isOutside: false });
        beginTyping(id, () => leave(text));
      }}
      onBlur={event => {
        if (current !== undefined) leave(current.text);
        onBlur?.(event);
      }}
      trailing={
        showsUnit ? <Text style={['text-muted', 'pe-4', 'flex-shrink-0']}>{unitText}</Text> : trailing
      }
    />
  );
}
