import Svg, { Circle, Path } from 'react-native-svg';
import type { ReactNode } from 'react';
import { View } from '../view';
import { arcPath } from '../dials/arc-path';
import { useTheme } from '@/styles/core';

interface DelayProps {
  readonly degrees: number;
  readonly children: ReactNode;
}

/** What holds the run back, with a ring of its own that tells how far it has come. */
export function Delay({ degrees, children }: DelayProps) {
  const { colors } = useTheme();
  return (
    <View style={['w-100%', 'ar-1', 'center-center', 'ph-20']}>
      <View style="absolute-fill">
        <Svg width="100%" height="100%" viewBox="-100 -100 200 200" fill="none" strokeWidth={7}>
          <Circle r={94} stroke={colors.track} />
          <Path d={arcPath(94, 0, degrees)} stroke={colors['water-fill']} strokeLinecap="round" />
        </Svg>
      </View>
      {children}
    </View>
  );
}
