import { type TimeValue, datetime } from '@/util/time';
import type { DateTime } from 'luxon';
import { DateTimePicker } from './date-time-picker';
import type { DateTimePickerProps } from './date-time-props';
import { closeModal } from '@/db/core';
import { usePlaceOf } from '../modal/use-place';
import { useState } from 'react';

interface PickerProps {
  /** The name under which `showModal` shows it. */
  readonly id: string;
  readonly title?: string;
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

type ModeProps = PickerProps & Pick<DateTimePickerProps, 'mode'>;

function OpenPicker({ id, mode, value, neutralButton, ...props }: ModeProps) {
  const [minimumDate, maximumDate] = [local(props.minimumDate), local(props.maximumDate)];
  const [start] = useState(() => within(datetime(value, 'default'), minimumDate, maximumDate));
  /** It closes before anybody hears of the outcome, so that they can open the next dialog. */
  const finish = (tell: (() => void) | undefined) => {
    closeModal(id);
    tell?.();
  };
  return (
    <DateTimePicker
      mode={mode}
      title={props.title}
      value={start}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onValueChange={picked => finish(() => props.onValueChange(within(picked, minimumDate, maximumDate)))}
      onCancel={() => finish(props.onCancel)}
      neutralButton={neutralButton && { ...neutralButton, onPress: () => finish(neutralButton.onPress) }}
    />
  );
}

/** It stands in its screen at all times, as dialogs do, and starts anew each time that it is shown. */
const Picker = (props: ModeProps) => usePlaceOf(props.id) === 'open' && <OpenPicker {...props} />;

export const DatePicker = (props: PickerProps) => <Picker {...props} mode="date" />;
export const TimePicker = (props: PickerProps) => <Picker {...props} mode="time" />;
