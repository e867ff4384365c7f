/*
 * Shows the platform's date or time picker and carries values between it and Luxon. The value and
 * its limits go in as plain JavaScript dates, a missing limit as undefined, and each pick goes
 * through datetime before onValueChange gets it.
 */
import PlatformPicker from '@react-native-community/datetimepicker';
import type { WheelProps } from './date-time-props';
import { datetime } from '@/util/time';
import { useTheme } from '@/styles/core';

/** The phone's own calendar or wheel. */
export function DateTimeWheel({ mode, value, minimumDate, maximumDate, onValueChange }: WheelProps) {
  const { colors, scheme } = useTheme();
  return (
    <PlatformPicker
      mode={mode}
      display={mode === 'date' ? 'inline' : 'spinner'}
      value={value.toJSDate()}
      minimumDate={minimumDate?.toJSDate()}
      maximumDate={maximumDate?.toJSDate()}
      onValueChange={(_event, date) => onValueChange(datetime(date))}
      themeVariant={scheme}
      textColor={colors.text}
      accentColor={colors.water}
      style={{ alignSelf: 'center' }}
    />
  );
}
