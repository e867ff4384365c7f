import type { ReactNode } from 'react';
import { View } from '../view';

/** Lies over the lower edge of a map, which can be moved beside it. Of hundreds of markers only the pressed one has one. */
export const Callout = ({ children }: { readonly children: ReactNode }) => (
  <View pointerEvents="box-none" style={['absolute', 'align-center', { left: 16, right: 16, bottom: 16 }]}>
    <View style={['card', 'w-100%', { maxWidth: 420 }]}>{children}</View>
  </View>
);
