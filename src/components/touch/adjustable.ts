import type { AccessibilityActionEvent, KeyDownEvent } from 'react-native';
import { clamp } from '@/util/math';
import { t } from '@/locales/core';

/** One way to change a drawn control without touching it: a screen reader offers it by its label. */
interface Step {
  readonly name: string;
  readonly label: string;
  /** The keys that do the same in a browser. */
  readonly keys?: readonly string[];
  readonly run: () => void;
}

/** Lets people change a drawn control by these steps. */
export const adjustableBySteps = (steps: readonly Step[]) =>
  ({
    accessible: true,
    focusable: true,
    // A view that follows a finger couldn't get the keyboard's focus otherwise.
    tabIndex: 0,
    accessibilityRole: 'adjustable',
    accessibilityActions: steps.map(({ name, label }) => ({ name, label })),
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
      steps.find(({ name }) => name === actionName)?.run(),
    onKeyDown: (event: KeyDownEvent) => {
      const step = steps.find(({ keys }) => keys?.includes(event.nativeEvent.key));
      if (step === undefined) return;
      // The page would scroll.
      event.preventDefault();
      step.run();
    },
  }) as const;

export const keysForMore = ['ArrowUp', 'ArrowRight'];
export const keysForLess = ['ArrowDown', 'ArrowLeft'];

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
export function adjustable({ value, minimum, maximum, step, text = String(value), onChange }: Adjustable) {
  const by = (change: number) => () => onChange?.(clamp(value + change, minimum, maximum));
  return {
    ...adjustableBySteps([
      { name: 'increment', label: t('more'), keys: keysForMore, run: by(step) },
      { name: 'decrement', label: t('less'), keys: keysForLess, run: by(-step) },
    ]),
    accessibilityValue: { min: minimum, max: maximum, now: value, text },
  } as const;
}
