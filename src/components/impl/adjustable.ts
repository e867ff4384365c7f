import type { AccessibilityActionEvent } from 'react-native';
import { clamp } from '@/util/math';
import { t } from '@/locales/core';

interface Adjustable {
  readonly value: number;
  readonly minimum: number;
  readonly maximum: number;
  readonly step: number;
  /** What a screen reader says in place of the bare number. */
  readonly text?: string;
  readonly onChange?: (value: number) => void;
}

/** A drawn control such as a slider or a dial is one thing to a screen reader, with "more" and "less". */
export const adjustable = ({ value, minimum, maximum, step, text = String(value), onChange }: Adjustable) =>
  ({
    accessible: true,
    focusable: true,
    accessibilityRole: 'adjustable',
    accessibilityActions: [
      { name: 'increment', label: t('more') },
      { name: 'decrement', label: t('less') },
    ],
    accessibilityValue: { min: minimum, max: maximum, now: value, text },
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
      if (actionName === 'increment') onChange?.(clamp(value + step, minimum, maximum));
      if (actionName === 'decrement') onChange?.(clamp(value - step, minimum, maximum));
    },
  }) as const;
