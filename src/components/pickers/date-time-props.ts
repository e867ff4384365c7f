import type { DateTime } from 'luxon';

export interface WheelProps {
  readonly mode: 'date' | 'time';
  readonly value: DateTime;
  readonly minimumDate?: DateTime;
  readonly maximumDate?: DateTime;
  readonly onValueChange: (value: DateTime) => void;
}

export interface DateTimePickerProps extends WheelProps {
  readonly onCancel: () => void;
  readonly neutralButton?: { readonly label: string; readonly onPress: () => void };
}
