import { type RunTime, type RunTimeUnit, stepTime, wheels, withinHours } from './run-time';
import { adjustableBySteps, keysForLess, keysForMore } from '../touch/adjustable';
import { CircleSlider } from './circle-slider';
import type { RingStyle } from './ring';
import { UnitBoxes } from './unit-boxes';
import { View } from '../view';
import { humanizeDuration } from '@/util/time';
import { useLiveState } from '../hooks/live-state';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface WateringWheelProps extends Partial<RunTime> {
  readonly maxHours?: number;
  /** The unit that the ring sets first. */
  readonly active?: RunTimeUnit;
  /** Seconds are only for timers that run to the second. */
  readonly timeFormat?: 'hh-mm' | 'hh-mm-ss';
  /** While the finger moves. */
  readonly onChange?: (time: RunTime) => void;
  /** Once the finger has left, and after each step of a screen reader or a key. */
  readonly didChange?: (time: RunTime) => void;
  readonly style?: RingStyle;
}

const steps = [
  { name: 'decrement', label: 'subtract-minute', minutes: -1, keys: keysForLess },
  { name: 'decrement-minutes', label: 'less-minutes', minutes: -10, keys: ['PageDown'] },
  { name: 'decrement-hour', label: 'subtract-hour', minutes: -60 },
  { name: 'increment-hour', label: 'add-hour', minutes: 60 },
  { name: 'increment-minutes', label: 'more-minutes', minutes: 10, keys: ['PageUp'] },
  { name: 'increment', label: 'add-minute', minutes: 1, keys: keysForMore },
] as const;

/** Seconds are said only where there is nothing else to say. */
const spoken = ({ hours, minutes, seconds }: RunTime) =>
  humanizeDuration(hours + minutes === 0 ? { seconds } : { hours, minutes });

/**
 * The dial on which people set how long to water. The ring turns in hours, minutes or seconds, whichever box in
 * its middle is chosen.
 */
export function WateringWheel({
  hours = 0,
  minutes = 15,
  seconds = 0,
  maxHours = 4,
  active = 'minutes',
  timeFormat = 'hh-mm',
  onChange,
  didChange,
  style,
}: WateringWheelProps) {
  const t = useT();
  const [time, currentTime, setTime] = useLiveState<RunTime>(() => ({ hours, minutes, seconds }));
  const [unit, setUnit] = useState(active);
  // The ring is made anew where something else than a finger on it moves its end.
  const [stepsMade, setStepsMade] = useState(0);
  const { turnOf, timeAt, maxRotations, snapToNearest } = wheels[unit](maxHours);

  const step = (change: number) => () => {
    setTime(stepTime(currentTime(), change, maxHours), onChange);
    didChange?.(currentTime());
    setStepsMade(made => made + 1);
  };
  return (
    <View style={['w-100%', 'align-self-center', { maxWidth: 280 }]}>
      <View
        {...adjustableBySteps(
          steps.map(({ minutes: change, label, ...rest }) => ({
            ...rest,
            label: t(label),
            run: step(change),
          })),
        )}
        accessibilityLabel={t('watering-wheel.run-time')}
        accessibilityValue={{ text: spoken(time) }}
      >
        <CircleSlider
          key={`${unit} ${stepsMade}`}
          {...style}
          {...turnOf(time)}
          maxRotations={maxRotations}
          snapToNearest={snapToNearest}
          onChange={turn => setTime(timeAt(turn, currentTime()), onChange)}
          didChange={() => setTime(withinHours(currentTime(), maxHours), didChange)}
        />
      </View>
      <UnitBoxes time={time} active={unit} withSeconds={timeFormat === 'hh-mm-ss'} onChoose={setUnit} />
    </View>
  );
}
