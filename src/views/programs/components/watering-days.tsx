import { Pressable, RadioSelection, Section, Text, TextPart, View, Weekdays } from '@/components/core';
import { BasicInterval } from '@/views/basic-programs/basic-interval';
import { IntervalSettings } from './interval-settings';
import type { ProgramFacts } from './facts';
import type { ProgramFrequency } from '@/schema/watering';
import type { ReactNode } from 'react';
import { changeProgram } from '@/data/program/form';
import { deviceIsa } from '@/models/device-models';
import { useT } from '@/locales/core';

const changeFrequency = (change: ProgramFrequency) =>
  changeProgram(program => ({ ...program, frequency: { ...program.frequency, ...change } }));

const toggle = (days: readonly number[]) => (day: number) => {
  const chosen = days.includes(day) ? days.filter(one => one !== day) : [...days, day];
  changeFrequency({ days: chosen.toSorted((one, other) => one - other) });
};

interface KindProps {
  readonly kind: ProgramFrequency['type'];
  readonly current: ProgramFrequency['type'];
  readonly label: string;
  readonly example?: string;
  /** What the kind still needs; it unfolds below. */
  readonly children?: ReactNode;
}

/** One of the kinds of days; it is left by choosing another one. */
const Kind = ({ kind, current, label, example, children }: KindProps) => (
  <View>
    <Pressable
      logId={`frequency-${kind}`}
      accessibilityRole="radio"
      accessibilityState={{ checked: kind === current }}
      onPress={() => changeFrequency({ type: kind })}
      style={['row', 'align-center', 'justify-between', 'pv-10', { gap: 12, minHeight: 52 }]}
    >
      <Text style="base-text">
        {label}
        {example !== undefined && <TextPart style={['fs-15', 'text-muted']}>{` ${example}`}</TextPart>}
      </Text>
      <RadioSelection selected={kind === current} />
    </Pressable>
    {kind === current && children !== undefined && <View style="pb-10">{children}</View>}
  </View>
);

/** On which days the program waters. */
export function WateringDays({ device, program: { frequency = {} } }: ProgramFacts) {
  const t = useT();
  const { type, days = [] } = frequency;
  const isHourly = deviceIsa(device, 'device-feature/hourly-interval');
  return (
    <Section title={t('watering-days')}>
      <Kind kind="days" current={type} label={t('weekdays')}>
        <Weekdays days={days} onToggle={toggle(days)} />
      </Kind>
      <Kind kind="even" current={type} label={t('even')} example={t('even.example')} />
      <Kind kind="odd" current={type} label={t('odd')} example={t('odd.example')} />
      <Kind kind="interval" current={type} label={t('interval')}>
        {isHourly ? (
          <BasicInterval frequency={frequency} />
        ) : (
          <IntervalSettings device={device} frequency={frequency} />
        )}
      </Kind>
    </Section>
  );
}
