import Svg, { Circle, Path } from 'react-native-svg';
import type { ReactNode } from 'react';
import { arcPath } from './arc-path';
import { useTheme } from '@/styles/core';

export interface RingStyle {
  readonly radius?: number;
  readonly strokeWidth?: number;
}

export const ringStyle = { radius: 120, strokeWidth: 32 };

interface RingProps extends Required<RingStyle> {
  readonly degrees: number;
  /** Drawn over the ring, around its middle. */
  readonly children?: ReactNode;
}

/** A ring with an arc from its top, as large as its place. */
export function Ring({ radius, strokeWidth, degrees, children }: RingProps) {
  const { colors } = useTheme();
  const extent = radius + strokeWidth / 2;
  return (
    <Svg width="100%" height="100%" viewBox={`${-extent} ${-extent} ${2 * extent} ${2 * extent}`} fill="none">
      <Circle r={radius} stroke={colors.track} strokeWidth={strokeWidth} />
      <Path
        d={arcPath(radius, 0, degrees)}
        stroke={colors['water-fill']}
        strokeWidth={strokeWidth - 2}
        strokeLinecap="round"
      />
      {children}
    </Svg>
  );
}
