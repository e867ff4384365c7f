import type { DateTime } from 'luxon';

export interface WheelProps {
  readonly mode: 'date' | 'time';
  readonly value: DateTime;
  readonly minimumDate?: DateTime;
  readonly maximumDate?: DateTime;
  readonly onValueChange: (value: DateTime) => void;
}

export interface DateTimePickerProps extends WheelProps {
  /** What it is for. A dialog that the phone brings has no room for it. */
  readonly title?: string | undefined;
  readonly onCancel: () => void;
  readonly neutralButton?: { readonly label: string; readonly onPress: () => void };
}
