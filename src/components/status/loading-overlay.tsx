import { ActivityIndicator } from '../activity-indicator';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';

interface LoadingOverlayProps {
  readonly loading: boolean;
  /** How much of the content still shows meanwhile, and how large. */
  readonly opacity?: number;
  readonly scale?: number;
  /** False lets people use the content meanwhile. */
  readonly disable?: boolean;
  /** Such as `flex-1` around a whole screen. */
  readonly style?: StyleRef;
  readonly children: ReactNode;
}

/** Holds its content back while something is being loaded; the content keeps its state. */
export function LoadingOverlay({
  loading,
  opacity = 0.25,
  scale = 0.9,
  disable = true,
  style,
  children,
}: LoadingOverlayProps) {
  return (
    <View style={style}>
      <View
        aria-busy={loading}
        pointerEvents={loading && disable ? 'none' : 'auto'}
        style={[style, loading && { opacity, transform: [{ scale }] }]}
      >
        {children}
      </View>
      {loading && (
        <View pointerEvents="none" style={['absolute-fill', 'center-center']}>
          <ActivityIndicator />
        </View>
      )}
    </View>
  );
}
