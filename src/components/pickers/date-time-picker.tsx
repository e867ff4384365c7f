/*
 * Keeps the wheel's position as a draft inside a dialog that is visible as long as it is mounted.
 * Turning the wheel changes only the draft; the last button hands it to the caller, and cancelling
 * drops it.
 */
import { type ReactNode, useState } from 'react';
import type { DateTimePickerProps } from './date-time-props';
import { DateTimeWheel } from './date-time-wheel';
import { Dialog } from '../modal/dialog';
import { useT } from '@/locales/core';

/** A sheet with the date or time to choose and the buttons that the phone's own picker lacks. */
export function DateTimePicker({
  value,
  title,
  onValueChange,
  onCancel,
  neutralButton,
  ...wheel
}: DateTimePickerProps): ReactNode {
  const t = useT();
  // Takes `value` only at mounting; a later change of that prop doesn't move the wheel.
  const [picked, setPicked] = useState(value);
  return (
    <Dialog
      id="date-time-picker"
      visible
      sheet
      scrolls={false}
      title={title ?? t(wheel.mode === 'date' ? 'date' : 'time')}
      onRequestClose={onCancel}
      buttons={[
        ...(neutralButton ? [neutralButton] : []),
        { label: t('cancel'), onPress: onCancel },
        { label: t('done'), look: 'main', onPress: () => onValueChange(picked) },
      ]}
    >
      <DateTimeWheel {...wheel} value={picked} onValueChange={setPicked} />
    </Dialog>
  );
}
