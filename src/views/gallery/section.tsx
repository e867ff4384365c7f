import { Text, View } from '@/components/core';
import type { ReactNode } from 'react';

interface SectionProps {
  readonly title: string;
  readonly children: ReactNode;
}

/** One widget in all its states, on a card as most screens show it. */
export const Section = ({ title, children }: SectionProps) => (
  <View style="mb-20">
    <Text accessibilityRole="header" style={['caption', 'semibold', 'pb-7', 'pt-20']}>
      {title}
    </Text>
    <View style={['card', { gap: 12 }]}>{children}</View>
  </View>
);
