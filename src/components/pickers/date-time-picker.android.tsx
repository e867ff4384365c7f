import { useEffect, useEffectEvent } from 'react';
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateTimePickerProps } from './date-time-props';
import { datetime } from '@/util/time';

/** Android brings a whole dialog: it is opened here and closes by itself. */
export function DateTimePicker({ mode, ...props }: DateTimePickerProps) {
  const open = useEffectEvent((signal: AbortSignal) => {
    const { value, minimumDate, maximumDate, neutralButton, onValueChange, onCancel } = props;
    // One that makes way for another dialog says that it was dismissed, too.
    const end = () => {
      if (!signal.aborted) onCancel();
    };
    DateTimePickerAndroid.open({
      mode,
      value: value.toJSDate(),
      minimumDate: minimumDate?.toJSDate(),
      maximumDate: maximumDate?.toJSDate(),
      neutralButton: neutralButton && { label: neutralButton.label },
      onNeutralButtonPress: neutralButton?.onPress,
      onValueChange: (_event, date) => onValueChange(datetime(date)),
      onDismiss: end,
      onError: end,
    });
  });
  useEffect(() => {
    const stay = new AbortController();
    open(stay.signal);
    return () => {
      stay.abort();
      DateTimePickerAndroid.dismiss(mode).catch(() => {});
    };
  }, [mode]);
  return null;
}
