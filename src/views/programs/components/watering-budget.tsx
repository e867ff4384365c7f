/*
 * Shows the budget of a program in percent and changes it with a slider from 10 to 200 in steps of
 * 10. A program without a budget counts as 100, and that default is only for display: the
 * component writes a budget when the slider reports a value.
 */
import { Section, Slider, Text, View } from '@/components/core';
import type { ProgramFacts } from './facts';
import { SliderLabels } from '@/components/slider-labels';
import { changeProgram } from '@/data/program/form';
import { useT } from '@/locales/core';

const [least, most] = [10, 200];

/** Scales all run times of the program at once. */
export function WateringBudget({ program: { budget = 100 } }: Pick<ProgramFacts, 'program'>) {
  const t = useT();
  const percent = t('percent-format', Math.trunc(budget));
  // Cuts off fractions, so that a whole number is stored: 109.9 becomes 109 and not 110.
  const change = (value: number) => changeProgram(program => ({ ...program, budget: Math.trunc(value) }));
  return (
    <Section title={t('watering-budget')}>
      <View style={['pv-16', { gap: 4 }]}>
        <Text style={['h1', 'tabular']}>{percent}</Text>
        <Slider
          logId="watering-budget"
          value={budget}
          minimumValue={least}
          maximumValue={most}
          step={10}
          onValueChange={change}
          accessibilityLabel={t('watering-budget')}
          accessibilityText={percent}
        />
        <SliderLabels labels={[least, most].map(value => t('percent-format', value))} />
        <Text style={['text-muted', 'pt-7']}>{t('program-edit.budget-note')}</Text>
      </View>
    </Section>
  );
}
