import type { ReactElement, ReactNode } from 'react';
import { Picture } from './art/picture';
import type { PictureName } from './art/pictures';
import { Text } from './text';
import { View } from './view';

interface EmptyListProps {
  /** One of the app's pictures, or something drawn for the occasion. */
  readonly picture?: PictureName | ReactElement;
  /** Says in a few words that there is nothing. */
  readonly title: string;
  readonly text?: string;
  /** The way on. */
  readonly children?: ReactNode;
}

/** Stands where a list would be. */
export const EmptyList = ({ picture = 'underground-sprinkler', title, text, children }: EmptyListProps) => (
  <View style={['flex-grow-1', 'center-center', 'p-20', { gap: 12 }]}>
    {typeof picture === 'string' ? <Picture name={picture} size={120} /> : picture}
    <Text accessibilityRole="header" style={['h2', 'text-center']}>
      {title}
    </Text>
    {text !== undefined && <Text style={['text-muted', 'text-center', { maxWidth: 360 }]}>{text}</Text>}
    {children}
  </View>
);
