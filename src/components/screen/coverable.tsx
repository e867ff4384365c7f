import type { ReactNode } from 'react';
import { View } from 'react-native';
import { covered } from '@/platform/layout';
import { useIsShown } from '../hooks/shown';

interface CoverableProps {
  /** Fills its place, as a screen does below its header. */
  readonly fills?: boolean;
  readonly children: ReactNode;
}

/** A part of a screen: it can be reached as long as no other screen lies over it. */
export const Coverable = ({ fills = false, children }: CoverableProps) => (
  <View {...covered(!useIsShown())} style={fills && { flex: 1 }}>
    {children}
  </View>
);
