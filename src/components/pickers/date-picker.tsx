import { type TimeValue, datetime } from '@/util/time';
import type { DateTime } from 'luxon';
import { DateTimePicker } from './date-time-picker';
import { closeModal } from '@/db/core';
import { useState } from 'react';

interface PickerProps {
  /** Where the picker starts; the present when there is nothing yet. */
  readonly value: TimeValue | undefined;
  readonly minimumDate?: TimeValue;
  readonly maximumDate?: TimeValue;
  /** Gets what was picked, in the phone's zone. */
  readonly onValueChange: (value: DateTime) => void;
  readonly onCancel?: () => void;
  /** One more thing to do, such as removing the time. */
  readonly neutralButton?: { readonly label: string; readonly onPress: () => void };
}

const local = (time: TimeValue | undefined) => (time === undefined ? undefined : datetime(time, 'default'));

/** The time, or the nearer of the limits when it lies outside them. */
const within = (time: DateTime, earliest: DateTime | undefined, latest: DateTime | undefined): DateTime =>
  earliest !== undefined && time < earliest
    ? earliest
    : latest !== undefined && time > latest
      ? latest
      : time;

/** The picker is there from the start, so its screen draws it only while its modal is the one that shows. */
function Picker({ value, neutralButton, ...props }: PickerProps & { mode: 'date' | 'time' }) {
  const [minimumDate, maximumDate] = [local(props.minimumDate), local(props.maximumDate)];
  const [start] = useState(() => within(datetime(value, 'default'), minimumDate, maximumDate));
  const [isDone, setDone] = useState(false);
  /** Whatever the outcome is, there is one, and the modal closes before anybody hears of it. */
  const finish = (tell: (() => void) | undefined) => {
    setDone(true);
    closeModal();
    tell?.();
  };
  if (isDone) return null;
  return (
    <DateTimePicker
      mode={props.mode}
      value={start}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onValueChange={picked => finish(() => props.onValueChange(within(picked, minimumDate, maximumDate)))}
      onCancel={() => finish(props.onCancel)}
      neutralButton={neutralButton && { ...neutralButton, onPress: () => finish(neutralButton.onPress) }}
    />
  );
}

export const DatePicker = (props: PickerProps) => <Picker {...props} mode="date" />;
export const TimePicker = (props: PickerProps) => <Picker {...props} mode="time" />;
