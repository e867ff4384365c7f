import { Circle } from './circle-button';
import { Pressable } from '../pressable';

interface WeekdayButtonProps {
  readonly selected: boolean;
  /** The day in two letters, or in three where two would do for several. */
  readonly label: string;
  readonly accessibilityLabel: string;
  readonly onPress: () => void;
}

/** A day of the week: all seven share a row, on the smallest phone, too. */
export function WeekdayButton({ selected, label, accessibilityLabel, onPress }: WeekdayButtonProps) {
  return (
    <Pressable
      fades
      logId="weekday"
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      accessibilityLabel={accessibilityLabel}
      style={['flex-1', 'align-center', { minWidth: 0 }]}
      onPress={onPress}
    >
      <Circle
        size={32}
        style={[
          { fontSize: label.length > 2 ? 12 : 15 },
          selected ? ['bg-leaf', 'text-card', 'bold'] : ['bg-track', 'text-text'],
        ]}
      >
        {label}
      </Circle>
    </Pressable>
  );
}
