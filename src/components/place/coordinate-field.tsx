import { TextField } from '../inputs/text-field';
import { parseNumber } from '@/util/math';
import { useState } from 'react';

interface CoordinateFieldProps {
  readonly label: string;
  readonly value: number;
  /** The farthest that there is, to either side. */
  readonly most: number;
  readonly onChange: (value: number) => void;
}

/** A latitude or longitude. The map moves once people are done with it; what no place has is forgotten. */
export function CoordinateField({ label, value, most, onChange }: CoordinateFieldProps) {
  const [typed, setTyped] = useState<string>();
  const finish = () => {
    const number = typed === undefined ? undefined : parseNumber(typed);
    setTyped(undefined);
    if (number !== undefined && Math.abs(number) <= most) onChange(number);
  };
  return (
    <TextField
      label={label}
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
