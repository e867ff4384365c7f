/*
 * Draws each gauge with sample values, the fill gauges and catch cups at several levels from empty
 * upwards. One cup can be changed by hand, and its volume is the state that Gauges holds.
 */
import {
  CatchCup,
  DraggableFillGauge,
  FillGauge,
  InteractableCatchCup,
  ProgressCircle,
} from '@/components/svg';
import { Text, View } from '@/components/core';
import { Section } from './section';
import { useState } from 'react';

const row = ['row', 'align-center', 'justify-between'] as const;

export function Gauges() {
  // The text and the cup below both read this value, and didChange writes it back, so they can't
  // drift apart. It starts at 22 mL.
  const [volume, setVolume] = useState(22);
  return (
    <Section title="Gauges">
      <ProgressCircle accessibilityLabel="Zone test" radius={70} strokeWidth={22} percentComplete={0.3}>
        <Text style={['h1', 'tabular']}>21</Text>
      </ProgressCircle>
      <View style={row}>
        {[0, 64, 100].map(percent => (
          <FillGauge key={percent} percent={percent} size={80} />
        ))}
      </View>
      <DraggableFillGauge accessibilityLabel="Soil moisture" percent={64} size={160} />
      <View style={row}>
        {[0, 12, 37].map(ml => (
          <CatchCup key={ml} ml={ml} style={{ height: 110 }} />
        ))}
      </View>
      <Text style={['h1', 'tabular']}>{volume} mL</Text>
      <InteractableCatchCup
        accessibilityLabel="Water in the cup"
        ml={volume}
        style={{ height: 340 }}
        didChange={setVolume}
      />
    </Section>
  );
}
