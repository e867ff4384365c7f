import { Children, type ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';

/** Says what the cards below it have in common, in one to three words. */
export const SectionTitle = ({ children }: { readonly children: string }) => (
  <Text accessibilityRole="header" style={['fs-13', 'semibold', 'text-muted', 'ph-4', 'mt-7']}>
    {children}
  </Text>
);

interface SectionProps {
  readonly title?: string;
  readonly style?: StyleRef;
  /** Each is a row of its own. */
  readonly children: ReactNode;
}

/** A white card of rows with thin lines between them, and its heading. */
export const Section = ({ title, style, children }: SectionProps) => (
  <View style={{ gap: 8 }}>
    {title !== undefined && <SectionTitle>{title}</SectionTitle>}
    <View style={['card', 'pv-0', style]}>
      {Children.toArray(children).map((row, position, { length }) => (
        // Rows keep their place: which of them show is up to who draws the section.
        <View key={position} style={position < length - 1 && 'divider'}>
          {row}
        </View>
      ))}
    </View>
  </View>
);
