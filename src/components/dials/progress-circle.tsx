/*
 * Shows progress as a ring with content in its middle. progressDegrees turns whichever form of
 * progress the caller gives into one angle, which both the drawn arc and the value for screen
 * readers use.
 */
import { type Progress, progressDegrees } from './progress';
import { Ring, type RingStyle, ringStyle } from './ring';
import type { ReactNode } from 'react';
import { View } from '../view';
import { toPercent } from '@/util/math';

interface ProgressCircleProps extends Progress, RingStyle {
  readonly accessibilityLabel: string;
  /** What stands in the middle of the ring. */
  readonly children?: ReactNode;
}

/** A ring that fills clockwise from its top. */
export function ProgressCircle({
  radius = ringStyle.radius,
  strokeWidth = ringStyle.strokeWidth,
  accessibilityLabel,
  children,
  ...progress
}: ProgressCircleProps) {
  // With no progress given this is 90, so screen readers are told a quarter as well.
  const degrees = progressDegrees(progress);
  // By default at most 2 · 120 + 32 = 272 wide, just the ring's own extent; in less space it
  // shrinks. The children lie in a second layer outside the accessible view, which would otherwise
  // merge them into the progress bar, and box-none lets touches pass through that layer's empty
  // parts.
  return (
    <View style={['w-100%', 'ar-1', 'align-self-center', { maxWidth: 2 * radius + strokeWidth }]}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ min: 0, max: 100, now: toPercent(degrees / 360) }}
        style="absolute-fill"
      >
        <Ring radius={radius} strokeWidth={strokeWidth} degrees={degrees} />
      </View>
      <View pointerEvents="box-none" style={['absolute-fill', 'center-center']}>
        {children}
      </View>
    </View>
  );
}
