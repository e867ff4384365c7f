import { TextField } from '../inputs/text-field';
import { parseNumber } from '@/util/math';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface CoordinateFieldProps {
  readonly label: string;
  readonly value: number;
  /** The farthest that there is, to either side. */
  readonly most: number;
  readonly onChange: (value: number) => void;
}

/** A latitude or longitude. The map moves once people are done with it, if there is such a place. */
export function CoordinateField({ label, value, most, onChange }: CoordinateFieldProps) {
  const t = useT();
  const [typed, setTyped] = useState<string>();
  const [isWrong, setWrong] = useState(false);
  const [known, setKnown] = useState(value);
  if (value !== known) {
    setKnown(value);
    setTyped(undefined);
    setWrong(false);
  }
  const finish = () => {
    const text = typed?.trim() ?? '';
    const number = parseNumber(text);
    const isPlace = number !== undefined && Math.abs(number) <= most;
    setWrong(text !== '' && !isPlace);
    if (text === '' || isPlace) setTyped(undefined);
    if (isPlace) onChange(number);
  };
  return (
    <TextField
      label={label}
      error={isWrong ? t('address.no-such-place', -most, most) : undefined}
      value={typed ?? value.toFixed(6)}
      onValueChange={(text = '') => setTyped(text)}
      keepsEmpty
      keyboardType="numbers-and-punctuation"
      containerStyle="flex-1"
      onBlur={finish}
      onSubmit={finish}
    />
  );
}
