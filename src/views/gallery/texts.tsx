/*
 * Sets sample texts in the app's styles, from the largest display down to captions and coloured
 * pills.
 */
import { Text, TextPart, View } from '@/components/core';
import { Section } from './section';

/**
 * The TextPart sits inside a Text, so the bold words run on in the same line; a second Text beside
 * it would be a block of its own.
 */
export const Texts = () => (
  <Section title="Texts">
    <Text style="display-1">07:42</Text>
    <Text style="h1">Front garden</Text>
    <Text style="h2">Vegetable beds</Text>
    <Text style="base-text">Waters when the soil needs it.</Text>
    <Text>
      Tomorrow, 06:00 · 45 min · <TextPart style="bold">4 zones</TextPart>
    </Text>
    <Text style="caption">Next watering</Text>
    <View style={['row', 'wrap', { gap: 8 }]}>
      <Text style={['pill', 'bg-leaf-ground', 'text-leaf']}>On schedule</Text>
      <Text style={['pill', 'bg-water-ground', 'text-water']}>64 %</Text>
      <Text style={['pill', 'bg-warning-ground', 'text-warning']}>Low battery</Text>
      <Text style={['pill', 'bg-alarm-ground', 'text-alarm']}>Water detected</Text>
    </View>
  </Section>
);
