/*
 * Shows the controls for choices and for amounts, most of them working on state that lives in the
 * component and is gone when it unmounts. The disabled ones and the progress bars have fixed
 * values and no handler.
 */
import {
  ActivityIndicator,
  Checkbox,
  Collapsible,
  Icon,
  Pressable,
  ProgressBar,
  SegmentedControl,
  Slider,
  StarRating,
  Switch,
  Text,
  View,
} from '@/components/core';
import { Section } from './section';
import { useState } from 'react';

const row = ['row', 'align-center', 'justify-between'] as const;

export function Switches() {
  // Drives both the switch and the checkbox, so turning one turns the other.
  const [on, setOn] = useState(true);
  const [index, setIndex] = useState(0);
  // Collapsible asks for the opposite, `collapsed`, hence the negation below. The arrow and the
  // fold read the same value and can't disagree.
  const [open, setOpen] = useState(false);
  return (
    <Section title="Choices">
      <View style={row}>
        <Text style="base-text">Smart watering</Text>
        <Switch accessibilityLabel="Smart watering" value={on} onValueChange={setOn} />
      </View>
      <View style={row}>
        <Text style="base-text">Not possible now</Text>
        <Switch accessibilityLabel="Not possible now" value={false} disabled />
      </View>
      <View style={row}>
        <Text style="base-text">Remember Wi-Fi password</Text>
        <Checkbox accessibilityLabel="Remember Wi-Fi password" value={on} onValueChange={setOn} />
      </View>
      <SegmentedControl values={['Gallons', 'Litres']} selectedIndex={index} onTabPress={setIndex} />
      <Pressable logId="fold" style={row} onPress={() => setOpen(!open)}>
        <Text style="h2">Advanced settings</Text>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} />
      </Pressable>
      <Collapsible collapsed={!open}>
        <Text>The soil of this zone takes up half an inch of water an hour.</Text>
      </Collapsible>
    </Section>
  );
}

export function Amounts() {
  // Lies on the grid of its slider: nine steps of 10 above the minimum of 10. A new start value
  // should also be a multiple of 10 between 10 and 200.
  const [budget, setBudget] = useState(100);
  // The type has to be spelled out, as TypeScript would infer `number[]` from `[2, 8]` and lose
  // the fixed length of two. The same Slider takes a single number above and a pair here, for a
  // range from 2 to 8 out of 24 hours.
  const [range, setRange] = useState<readonly [number, number]>([2, 8]);
  // Starts between two whole stars to show how a fraction looks.
  const [stars, setStars] = useState(3.5);
  return (
    <Section title="Amounts">
      <Text style={['h2', 'tabular']}>{budget} %</Text>
      <Slider
        accessibilityLabel="Watering budget"
        logId="budget"
        value={budget}
        minimumValue={10}
        maximumValue={200}
        step={10}
        onValueChange={setBudget}
      />
      <Slider
        accessibilityLabel="Hours without watering"
        value={range}
        maximumValue={24}
        step={1}
        onValueChange={setRange}
      />
      <Slider accessibilityLabel="Not possible now" value={0.3} disabled />
      <StarRating accessibilityLabel="Your rating" value={stars} onRated={setStars} />
      <ProgressBar accessibilityLabel="Update" progress={0.64} />
      <ProgressBar accessibilityLabel="Installing" indeterminate />
      <ActivityIndicator accessibilityLabel="Loading" />
    </Section>
  );
}
