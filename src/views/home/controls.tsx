import type { ReactNode } from 'react';
import { View } from '@/components/core';

/** What people can do now: it stands at the lower edge, in sight while the rest scrolls. */
export const Controls = ({ children }: { readonly children: ReactNode }) => (
  <View style={['ph-16', 'pv-10', { gap: 10 }]}>{children}</View>
);
