import { isAndroid } from './given';
import { soon } from './clock';

/*
 * @react-native-community/datetimepicker 9.2, DatePickerModule.java and TimePickerModule.java: people take the time that
 * is offered. iPhones have a view for it.
 */

interface Offer {
  readonly value: number;
}

const picker = (action: string) => ({
  open: ({ value }: Offer) => soon({ action, timestamp: value, utcOffset: 0 }),
  dismiss: () => soon(true),
});

export const pickerModules = isAndroid
  ? { RNCDatePicker: picker('dateSetAction'), RNCTimePicker: picker('timeSetAction') }
  : {};
