/*
 * Draws one button for each weekday, selected when its number is among the given days. It keeps no
 * choice of its own: a press only reports the number, and the caller passes the new days.
 */
import { View } from '../view';
import { WeekdayButton } from '../circles/weekday-button';
import { useT } from '@/locales/core';

/**
 * The position is the day's number, so the order matters: Wednesday, at index 3, is reported as 3.
 */
const weekdays = [
  ['weekday.Su', 'weekday.Sunday'],
  ['weekday.Mo', 'weekday.Monday'],
  ['weekday.Tu', 'weekday.Tuesday'],
  ['weekday.We', 'weekday.Wednesday'],
  ['weekday.Th', 'weekday.Thursday'],
  ['weekday.Fr', 'weekday.Friday'],
  ['weekday.Sa', 'weekday.Saturday'],
] as const;

interface WeekdaysProps {
  /** The chosen ones, from 0, Sunday, to 6. */
  readonly days: readonly number[];
  readonly onToggle: (day: number) => void;
}

/** Some of the days of a week. */
export function Weekdays({ days, onToggle }: WeekdaysProps) {
  const t = useT();
  return (
    <View style="row">
      {weekdays.map(([letters, name], day) => (
        <WeekdayButton
          key={name}
          label={t(letters)}
          accessibilityLabel={t(name)}
          selected={days.includes(day)}
          onPress={() => onToggle(day)}
        />
      ))}
    </View>
  );
}
