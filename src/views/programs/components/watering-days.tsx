/*
 * Chooses the kind of days on which a program waters, with further settings for weekdays and for
 * intervals. The kind and the weekdays are merged into the frequency of the program in the form.
 * The features of the device decide which of two interval editors is shown.
 */
import { RadioList, Section, Weekdays } from '@/components/core';
import { BasicInterval } from '@/views/basic-programs/basic-interval';
import { IntervalSettings } from './interval-settings';
import type { ProgramFacts } from './facts';
import type { ProgramFrequency } from '@/schema/watering';
import { changeProgram } from '@/data/program/form';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';

/**
 * Merging keeps what belongs to the other kinds: with days [1, 3], going to 'even' and back to
 * 'days' still finds 1 and 3.
 */
const changeFrequency = (change: ProgramFrequency) =>
  changeProgram(program => ({ ...program, frequency: { ...program.frequency, ...change } }));

/**
 * Takes the rendered days and gives back the handler for one day. Pressing 3 with [1, 5] stores
 * [1, 3, 5]; pressing the last chosen day leaves an empty list, while the type stays as it is.
 */
const toggle = (days: readonly number[]) => (day: number) => {
  const chosen = days.includes(day) ? days.filter(one => one !== day) : [...days, day];
  changeFrequency({ days: chosen.toSorted((one, other) => one - other) });
};

/** On which days the program waters. */
export function WateringDays({ device, program }: ProgramFacts) {
  const t = useT();
  const { frequency = {} } = program;
  const { type, days = [] } = frequency;
  const isHourly = deviceIsa(device, 'device-feature/hourly-interval');
  return (
    <Section title={t('watering-days')}>
      <RadioList
        accessibilityLabel={t('watering-days')}
        logId="frequency"
        value={type}
        onValueChange={kind => changeFrequency({ type: kind })}
        choices={[
          {
            value: 'days',
            title: t('weekdays'),
            details: <Weekdays days={days} onToggle={toggle(days)} />,
          },
          { value: 'even', title: t('even'), example: t('even.example') },
          { value: 'odd', title: t('odd'), example: t('odd.example') },
          {
            value: 'interval',
            title: t('interval'),
            details: isHourly ? (
              <BasicInterval frequency={frequency} />
            ) : (
              <IntervalSettings device={device} program={program} />
            ),
          },
        ]}
      />
    </Section>
  );
}
