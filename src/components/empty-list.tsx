import type { ReactNode } from 'react';
import { Text } from './text';
import { View } from './view';

interface EmptyListProps {
  readonly picture?: ReactNode;
  /** Says in a few words that there is nothing. */
  readonly title: string;
  readonly text?: string;
  /** The way on. */
  readonly children?: ReactNode;
}

/** Stands where a list would be. */
export const EmptyList = ({ picture, title, text, children }: EmptyListProps) => (
  <View style={['flex-grow-1', 'center-center', 'p-20', { gap: 12 }]}>
    {picture}
    <Text accessibilityRole="header" style={['h2', 'text-center']}>
      {title}
    </Text>
    {text !== undefined && <Text style={['text-muted', 'text-center', { maxWidth: 360 }]}>{text}</Text>}
    {children}
  </View>
);
