import { DateRow } from './date-row';
import type { DeviceRecord } from '@/schema/device';
import { Interval } from './interval';
import type { ProgramFrequency } from '@/schema/watering';
import { View } from '@/components/core';
import { deviceIsa } from '@/models/device-models';
import { nextInterval } from '@/data/program';
import { useT } from '@/locales/core';
import { write } from '@/db/core';

const path = 'forms.sprinkler-timer-program.data.frequency';

interface IntervalSettingsProps {
  readonly device: DeviceRecord;
  readonly frequency: ProgramFrequency;
}

/** Every so many days, counted from a first one. Where a program has a first day of its own, that is it. */
export function IntervalSettings({ device, frequency }: IntervalSettingsProps) {
  const t = useT();
  const step = (by: 1 | -1) => () => write(`${path}.interval`, nextInterval(frequency.interval ?? 1, by));
  return (
    <View>
      <Interval frequency={frequency} onIncrease={step(1)} onDecrease={step(-1)} />
      {!deviceIsa(device, 'device-feature/program-start-and-end-dates') && (
        <DateRow
          name="interval-start-time-picker"
          label={t('interval-start')}
          device={device}
          date={frequency.interval_start_time}
          isToday
          onChange={date => write(`${path}.interval_start_time`, date)}
        />
      )}
    </View>
  );
}
