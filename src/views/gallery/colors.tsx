/*
 * Paints a tile for each ground colour with its text colour on it. The names are looked up in the
 * current theme, so the tiles change with it.
 */
import { Text, View } from '@/components/core';
import { Section } from './section';
import { useTheme } from '@/styles/core';

/**
 * Ground first, then text. The ground is also label and key, so it may stand here once.
 */
const grounds = [
  ['app', 'text'],
  ['selected', 'text'],
  ['track', 'text'],
  ['disabled', 'disabled-text'],
  ['water-ground', 'water'],
  ['leaf-ground', 'leaf'],
  ['warning-ground', 'warning'],
  ['alarm-ground', 'alarm'],
  ['header', 'white'],
  ['sun', 'ink'],
  ['stop', 'white'],
  ['program-a', 'white'],
  ['program-b', 'white'],
  ['program-c', 'white'],
  ['program-d', 'white'],
  ['program-manual', 'white'],
] as const;

export function Colors() {
  // Two tiles of 47% leave 6% for the gap, and a third wraps.
  const { colors } = useTheme();
  return (
    <Section title="Colours">
      <View style={['row', 'wrap', { gap: 8 }]}>
        {grounds.map(([ground, text]) => (
          <View key={ground} style={['r-10', 'p-10', { width: '47%', backgroundColor: colors[ground] }]}>
            <Text style={{ color: colors[text] }}>{ground}</Text>
          </View>
        ))}
      </View>
    </Section>
  );
}
