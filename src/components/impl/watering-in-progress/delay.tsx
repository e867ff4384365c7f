import Svg, { Circle, Path } from 'react-native-svg';
import type { ReactNode } from 'react';
import { Text } from '../../text';
import { View } from '../../view';
import { arcPath } from '../svg/arc-path';
import { useTheme } from '@/styles/core';

interface DelayProps {
  /** How far it has come, on a dial of its own. */
  readonly degrees: number;
  readonly title: string;
  readonly next?: string;
  /** In place of the words. */
  readonly children?: ReactNode;
}

/** What holds the run back, and which zone waters after it. */
export function Delay({ degrees, title, next, children }: DelayProps) {
  const { colors } = useTheme();
  return (
    <View style={['w-100%', 'ar-1', 'center-center', 'ph-20']}>
      <View style="absolute-fill">
        <Svg width="100%" height="100%" viewBox="-100 -100 200 200" fill="none" strokeWidth={7}>
          <Circle r={94} stroke={colors.track} />
          <Path d={arcPath(94, 0, degrees)} stroke={colors['water-fill']} strokeLinecap="round" />
        </Svg>
      </View>
      {children ?? (
        <>
          <Text style={['h2', 'text-center']}>{title}</Text>
          {next !== undefined && <Text style={['caption', 'text-center', 'mt-4']}>{next}</Text>}
        </>
      )}
    </View>
  );
}
