import { nextInterval, nextTurn } from '@/data/program';
import { DateRow } from './date-row';
import { Interval } from './interval';
import type { ProgramFacts } from './facts';
import { View } from '@/components/core';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';
import { write } from '@/db/core';

const path = 'forms.sprinkler-timer-program.data.frequency';

/** Every so many days, counted from a first one. Where a program has a first day of its own, that is it. */
export function IntervalSettings({ device, program }: ProgramFacts) {
  const t = useT();
  const { frequency = {} } = program;
  const step = (by: 1 | -1) => () => write(`${path}.interval`, nextInterval(frequency.interval ?? 1, by));
  return (
    <View>
      <Interval frequency={frequency} onIncrease={step(1)} onDecrease={step(-1)} />
      {!deviceIsa(device, 'device-feature/program-start-and-end-dates') && (
        <DateRow
          name="interval-start-time-picker"
          label={t('interval-start')}
          device={device}
          date={nextTurn(program, device)}
          onChange={date => write(`${path}.interval_start_time`, date)}
        />
      )}
    </View>
  );
}
