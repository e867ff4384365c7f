/*
 * Draws every icon of both sets in one wrapping row.
 */
import { Icon, View } from '@/components/core';
import { Section } from './section';
import { glyphs } from '@/components/icons/glyphs';
import { icons } from '@/components/icons/icons';

/**
 * Object.keys gives plain strings, hence the cast. The names serve as React keys, so the two sets
 * must not share one.
 */
const names = [...Object.keys(glyphs), ...Object.keys(icons)] as (keyof typeof glyphs | keyof typeof icons)[];

export const Icons = () => (
  <Section title="Icons">
    <View style={['row', 'wrap', { gap: 14 }]}>
      {names.map(name => (
        <Icon key={name} name={name} style="icon-fs-30" />
      ))}
    </View>
  </Section>
);
