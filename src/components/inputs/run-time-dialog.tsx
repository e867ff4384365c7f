import { Button, OutlineButton } from '../buttons/button';
import { type ComponentProps, useState } from 'react';
import { Dialog } from '../modal/dialog';
import type { RunTime } from '../dials/run-time';
import { View } from '../view';
import { WateringWheel } from '../dials/watering-wheel';
import { durationToMap } from '@/util/time';
import { useT } from '@/locales/core';

type WheelProps = ComponentProps<typeof WateringWheel>;

interface DialProps extends Pick<WheelProps, 'active' | 'timeFormat'> {
  readonly units?: 'minutes' | 'seconds';
  /** Where the dial starts, in these units. */
  readonly runtime?: number;
  /** No time at all makes no sense here. */
  readonly isNeeded?: boolean;
  readonly onSetRuntime: (runtime: number) => void;
  /** Without it there is no button to cancel. */
  readonly onCancel?: () => void;
}

interface RunTimeDialogProps extends DialProps {
  /** The name under which `showModal` shows it. Whoever asks closes it, too. */
  readonly id: string;
  readonly title?: string;
}

function Dial({
  units = 'minutes',
  runtime = units === 'seconds' ? 600 : 10,
  isNeeded = false,
  onSetRuntime,
  onCancel,
  ...wheel
}: DialProps) {
  const t = useT();
  const [time, setTime] = useState<RunTime>(() =>
    durationToMap({ [units]: runtime }, ['hours', 'minutes', 'seconds']),
  );
  const total = time.hours * 3600 + time.minutes * 60 + time.seconds;
  const confirm = () => onSetRuntime(units === 'seconds' ? total : total / 60);
  return (
    <>
      <WateringWheel {...wheel} {...time} didChange={setTime} />
      <View style={['row', { gap: 10 }]}>
        {onCancel && (
          <OutlineButton containerStyle="flex-1" onPress={onCancel}>
            {t('cancel')}
          </OutlineButton>
        )}
        <Button containerStyle="flex-1" disabled={isNeeded && total === 0} onPress={confirm}>
          {t('done')}
        </Button>
      </View>
    </>
  );
}

/** Asks how long something shall run. It starts anew each time that it is shown. */
export function RunTimeDialog({ id, title, ...dial }: RunTimeDialogProps) {
  const t = useT();
  return (
    <Dialog id={id} title={title ?? t('program-details.how-long-question')} onRequestClose={dial.onCancel}>
      <Dial {...dial} />
    </Dialog>
  );
}
