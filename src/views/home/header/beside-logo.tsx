import { Logo } from '@/components/art/logo';
import type { ReactNode } from 'react';
import { View } from '@/components/core';
import { useRead } from '@/db/core';

/** The name of a home, and the logo. Beside a long name there is no room for it: it falls below the line, out of sight. */
export function BesideLogo({ children }: { readonly children: ReactNode }) {
  const height = Math.max(44, 32 * (useRead('system.dimensions.fontScale') ?? 1));
  return (
    <View style={['flex-1', 'row', 'justify-between', 'wrap', 'overflow-hidden', { columnGap: 12, height }]}>
      {children}
      <View style={['justify-center', { height }]}>
        <Logo style={{ height: 18, opacity: 0.7 }} />
      </View>
    </View>
  );
}
