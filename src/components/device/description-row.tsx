import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';

interface DescriptionRowProps {
  readonly picture: ReactNode;
  /** They lie over two corners of the picture. */
  readonly sign?: ReactNode;
  readonly activeSign?: ReactNode;
  readonly name: string;
  /** Below the name; what is not known is left out. */
  readonly lines: readonly (string | undefined | false)[];
  readonly style?: StyleRef;
}

/** What devices of every kind look like in a list: the picture, the name, and what else matters there. */
export const DescriptionRow = ({ picture, sign, activeSign, name, lines, style }: DescriptionRowProps) => (
  <View style={['flex-grow-1', 'flex-shrink-1', 'row', 'align-center', 'm-10', { gap: 14 }, style]}>
    <View style="flex-shrink-0">
      {picture}
      <View style={['absolute', { top: -6, left: -6 }]}>{sign}</View>
      <View style={['absolute', { bottom: -6, right: -6 }]}>{activeSign}</View>
    </View>
    <View style={['flex-1', { gap: 2 }]}>
      <Text style="h2">{name}</Text>
      {lines.map(line => typeof line === 'string' && <Text key={line}>{line}</Text>)}
    </View>
  </View>
);
