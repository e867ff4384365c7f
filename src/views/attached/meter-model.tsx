/*
 * Lets people pick a flow meter from the known models, listed by brand, or enter its two figures
 * by hand. What is stored on the device gives the starting answer, and local state lies over it
 * once people choose or type. Both lead to one candidate meter, and as long as there is none the
 * way on is disabled. Going on writes the candidate to the flow and then opens the zone choice for
 * the same index.
 */
import { RadioList, Section, TextField, View, useFormHelper } from '@/components/core';
import { withMeter, withoutIdleMeter } from '@/data/attached/kinds';
import type { AttachedFlow } from '@/data/attached/flow';
import type { AttachedParams } from '@/schema/routes';
import type { FlowSensor } from '@/schema/device';
import { StepScreen } from '../onboarding/step-screen';
import { flowMeters } from '@/models/flow-meters';
import { numberToText } from '@/components/inputs/number-text';
import { parseNumber } from '@/util/math';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** In place of a model: the meter is none of those. */
const another = '';

/**
 * The set leaves one entry for each brand, however many models it has, so each gets a single
 * section below; toSorted puts them in order.
 */
const brands = [...new Set([...flowMeters.values()].map(({ brand }) => brand))].toSorted();

interface Typed {
  readonly k_value?: string;
  readonly offset?: string;
}

/** As many places as the figures of meters have. */
const places = 6;

/**
 * Takes a stored meter as well as an entry of the model table, since it needs just the two
 * figures. Without a meter both are undefined and go to numberToText as such.
 */
const typedOf = ({ k_value, offset }: Partial<FlowSensor> = {}): Typed => ({
  k_value: numberToText(k_value, undefined, places),
  offset: numberToText(offset, undefined, places),
});

/** The meter with its figures; nothing while these are not complete. */
function meterOf(id: number, model: string | undefined, typed: Typed): FlowSensor | undefined {
  // A known model brings its own figures, so whatever was typed before is passed over.
  const known = flowMeters.get(model ?? '');
  if (known !== undefined) {
    const { brand, k_value, offset } = known;
    return { flow_sensor_id: id, brand, model: known.model, k_value, offset };
  }
  const [k_value, offset] = [parseNumber(typed.k_value ?? ''), parseNumber(typed.offset ?? '')];
  // A parsed 0 counts as an answer, since only undefined is turned away. One figure without the
  // other gives no meter.
  const isComplete = model === another && k_value !== undefined && offset !== undefined;
  return isComplete ? { flow_sensor_id: id, k_value, offset } : undefined;
}

interface FiguresProps {
  readonly typed: Typed;
  readonly onChange: (typed: Typed) => void;
}

/** The two figures that stand on the meter, or in its manual. */
function Figures({ typed, onChange }: FiguresProps) {
  const t = useT();
  const form = useFormHelper<'offset'>();
  return (
    <View style={{ gap: 12 }}>
      <TextField
        label={t('device-details.flow-meter.k-value')}
        value={typed.k_value}
        keyboardType="numeric"
        onValueChange={k_value => onChange({ ...typed, k_value })}
        onNext={() => form.focus('offset')}
      />
      <TextField
        ref={form.register('offset')}
        label={t('device-details.flow-meter.offset-value')}
        value={typed.offset}
        keyboardType="numbers-and-punctuation"
        onValueChange={offset => onChange({ ...typed, offset })}
      />
    </View>
  );
}

interface MeterModelProps extends AttachedParams {
  readonly flow: AttachedFlow;
}

/** Which flow meter it is, out of those that the app knows, or by its figures. */
export function MeterModelScreen({ flow, index }: MeterModelProps) {
  const t = useT();
  // The index is the flow_sensor_id itself, counted from 0; people read it as index + 1.
  const meter = useTracked(() => flow.device()?.flow_sensors?.find(({ flow_sensor_id: id }) => id === index));
  // Held from the first render on. Going on stores the meter, so asking again later would no
  // longer tell that it was missing when the screen opened, and leaving would not call
  // withoutIdleMeter.
  const [isNew] = useState(meter === undefined);
  const [chosen, choose] = useState<string>();
  const [edited, setTyped] = useState<Typed>();
  // A choice made here goes first, then the stored meter: by its model if the table has it,
  // otherwise as one with its own figures. With neither, the model stays undefined and no choice
  // is marked.
  const model = chosen ?? (meter && (flowMeters.has(meter.model ?? '') ? meter.model : another));
  const typed = edited ?? typedOf(meter);
  const next = meterOf(index, model, typed);
  const goOn = () => {
    if (next === undefined) return;
    // The meter is stored before the zone screen opens, as that screen works on the device with
    // this index.
    flow.change(now => withMeter(now, next));
    flow.open('flow-meter', 'zones', { index, back: 'summary' });
  };
  const list = {
    value: model,
    // The fields are filled just once, from the model marked until now or else from the stored
    // meter. When people switch to a model and back, edited is set already and their typing stays.
    onValueChange: (next: string) => {
      // Its own figures are often close to those of the model that people took it for.
      if (next === another && edited === undefined) setTyped(typedOf(flowMeters.get(model ?? '') ?? meter));
      choose(next);
    },
    accessibilityLabel: t('device-details.flow-meter.model'),
  };
  return (
    <StepScreen
      focus={flow.focus}
      beforeRemove={() => isNew && flow.change(now => withoutIdleMeter(now, index))}
      picture="flow-meter"
      question={t('device-details.flow-meter.what-flow-meter-model', index + 1)}
      why={t('attached.flow-meter.where-model')}
      next={{ label: t('next'), disabled: next === undefined, onPress: goOn }}
    >
      {brands.map(brand => (
        <Section key={brand} title={brand}>
          <RadioList
            {...list}
            choices={[...flowMeters.values()]
              .filter(one => one.brand === brand)
              .map(one => ({ value: one.model, title: one.model }))}
          />
        </Section>
      ))}
      <Section>
        <RadioList
          {...list}
          choices={[
            {
              value: another,
              title: t('device-details.flow-meter.enter-custom-values'),
              text: t('device-details.flow-meter.input-note'),
              details: <Figures typed={typed} onChange={setTyped} />,
            },
          ]}
        />
      </Section>
    </StepScreen>
  );
}
