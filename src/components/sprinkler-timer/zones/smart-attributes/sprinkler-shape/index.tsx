/*
 * Lets people set the area that one sprinkler waters, with a slider for each measure of its shape
 * and a drawing to scale. While a finger moves, the measure lives in local state and is only
 * shown; on release that state is cleared and the new geometry is written to the zone. A zone
 * without such a shape gets a short text instead.
 */
import {
  type Measures,
  type ShapeMeasure,
  drawnArea,
  drawnMeasures,
  getGeometryType,
  measuresOf,
  zoneHasShape,
} from '@/data/landscape';
import { Page, Slider, Text, View } from '@/components/core';
import { type SmartAttributeEditorOptions, useEdited } from '../editor';
import { ShapeDrawing } from './drawing';
import { SliderLabels } from '@/components/slider-labels';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * The drawing relies on this bound: it spans -25 to 25 for a rectangle, which a width of 50 just
 * fills, and -50 to 50 otherwise, which a radius of 50 fills. Anything larger would be cut off at
 * its edges.
 */
const longest = 50;

const sliders = {
  width: { label: 'width-abbrv', longest },
  length: { label: 'height-abbrv', longest },
  radius: { label: 'radius-abbrv', longest },
  angle: { label: 'angle-abbrv', longest: 360 },
} as const;

interface MeasureProps {
  readonly measure: ShapeMeasure;
  readonly value: number;
  readonly onValueChange: (value: number) => void;
  readonly onSlidingComplete: (value: number) => void;
}

/**
 * Whole steps from 1 upwards mean that a slider cannot set a measure to 0. The handlers pass
 * straight through to the slider.
 */
function MeasureSlider({ measure, value, ...handlers }: MeasureProps) {
  const t = useT();
  const { label, longest: maximum } = sliders[measure];
  const textOf = (amount: number) =>
    measure === 'angle' ? t('degree-format', amount) : t('units/ft:m', amount);
  return (
    <View>
      <View style={['row', 'justify-between', { gap: 12 }]}>
        <Text style="base-text">{t(label)}</Text>
        <Text style={['h2', 'tabular']}>{textOf(value)}</Text>
      </View>
      <Slider
        {...handlers}
        logId={`shape-${measure}`}
        accessibilityLabel={t(label)}
        accessibilityText={textOf(value)}
        value={value}
        minimumValue={1}
        maximumValue={maximum}
        step={1}
      />
      <SliderLabels labels={[textOf(1), textOf(maximum)]} />
    </View>
  );
}

const questions = {
  arc: 'smart-attributes.adjust-spray-head-angle',
  circle: 'smart-attributes.adjust-sprinkler-head-distance',
  rectangle: 'smart-attributes.adjust-sprinkler-head-area',
} as const;

/** The area that one sprinkler of the zone waters. The drawing follows the finger, the zone what it ends with. */
export function SprinklerShapeEditor(options: SmartAttributeEditorOptions) {
  const t = useT();
  const { zone, change } = useEdited(options);
  // Holds only the measure under the finger, as each move replaces the whole object. It is empty
  // while nothing moves.
  const [moving, setMoving] = useState<Partial<Measures>>({});
  // The return for a zone without a shape has to stay below the hooks, which must run in the same
  // order on each render.
  const kind = zoneHasShape(zone) ? getGeometryType(zone) : undefined;
  if (kind === undefined) {
    return (
      <Page>
        <Text style={['base-text', 'text-center']}>{t('smart-attributes.sprinkler-shape.not-drip')}</Text>
      </Page>
    );
  }
  // Takes in both the zone and the moving measure, so the texts and the drawing keep up before
  // anything is written.
  const shown = drawnMeasures(zone, moving);
  // Dragging a radius from 12 to 15 sets `moving` to { radius: 15 } on the way. Letting go empties
  // it, so that it no longer lies over the stored measures, and passes the same 15 on to be
  // written.
  const finish = (measure: ShapeMeasure, value: number) => {
    setMoving({});
    const geometry = drawnArea(zone, { [measure]: value });
    // An undefined geometry must not be passed on: `change` would turn it into an entry and write
    // it over the stored area.
    if (geometry !== undefined) change({ zone: { geometry } });
  };
  return (
    <Page contentStyle={{ gap: 16 }}>
      <Text accessibilityRole="header" style="h1">
        {t(questions[kind])}
      </Text>
      <Text style={['text-muted', 'text-center']}>{t('smart-attributes.sprinkler-shape.how-to')}</Text>
      <ShapeDrawing kind={kind} {...shown} />
      <View style={['card', { gap: 12 }]}>
        {measuresOf[kind].map(measure => (
          <MeasureSlider
            key={measure}
            measure={measure}
            value={shown[measure]}
            onValueChange={value => setMoving({ [measure]: value })}
            onSlidingComplete={value => finish(measure, value)}
          />
        ))}
      </View>
    </Page>
  );
}
