/*
 * Shows the capitalized text of a program's interval beside a pair of stepper buttons. It keeps no
 * state: the text follows the frequency passed in, and both callbacks go straight to the buttons,
 * so the parent has to make the change.
 */
import { StepperButtons, Text, View } from '@/components/core';
import type { ProgramFrequency } from '@/schema/watering';
import { capitalize } from '@/util/strings';
import { intervalText } from '../descriptors';

interface IntervalProps {
  readonly frequency: ProgramFrequency;
  readonly onIncrease: () => void;
  readonly onDecrease: () => void;
}

/** How much time lies between two runs, with less and more of it. */
export const Interval = ({ frequency, ...steps }: IntervalProps) => (
  <View style={['row', 'wrap', 'align-center', 'justify-between', { gap: 12 }]}>
    <Text accessibilityLiveRegion="polite" style={['h2', 'tabular']}>
      {capitalize(intervalText(frequency))}
    </Text>
    <StepperButtons signs {...steps} />
  </View>
);
