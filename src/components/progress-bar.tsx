/*
 * Draws a bar that is either filled by a share of its width or has a piece running through it
 * while the end is unknown. ProgressBar chooses between the two, and RunningPiece owns its
 * animation for as long as it is mounted.
 */
import { animate, isMotionReduced } from './motion';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { ColorName } from '@/styles/palette';
import type { StyleRef } from '@/styles/theme';
import { View } from './view';
import { useTheme } from '@/styles/core';

interface ProgressBarProps {
  /** From 0 to 1. */
  readonly progress?: number;
  /** Work is going on, nobody knows how far it is. */
  readonly indeterminate?: boolean;
  readonly color?: ColorName;
  readonly unfilledColor?: ColorName;
  readonly accessibilityLabel: string;
  readonly style?: StyleRef;
}

/** Runs through the bar, or rests in its middle for those who asked for less motion. */
function RunningPiece({ color }: { readonly color: string }) {
  // The state initializer builds the animation once, so a new render doesn't restart it. The piece
  // is 30% wide: from -30% to 100% it enters and leaves out of sight, and at 35% it has equal room
  // on both sides. The native driver can't animate left, hence native: false.
  const [{ animation, values }] = useState(() =>
    animate(
      { left: isMotionReduced() ? ['35%', '35%'] : ['-30%', '100%'] },
      { iterations: 'infinite', duration: 1400, native: false },
    ),
  );
  // The animation repeats without end, so it has to be stopped on unmount.
  useEffect(() => {
    animation.start();
    return () => animation.stop();
  }, [animation]);
  return (
    <Animated.View style={{ height: '100%', width: '30%', backgroundColor: color, left: values.left }} />
  );
}

export function ProgressBar({
  progress = 0,
  indeterminate = false,
  color = 'leaf-fill',
  unfilledColor = 'track',
  accessibilityLabel,
  style,
}: ProgressBarProps) {
  const { colors } = useTheme();
  // Clamped before rounding: 0.456 gives 46, and 1.4 gives 100, so the filled part never outgrows
  // the bar.
  const percent = Math.round(Math.min(Math.max(progress, 0), 1) * 100);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={indeterminate ? undefined : { min: 0, max: 100, now: percent }}
      style={['progress-bar', { backgroundColor: colors[unfilledColor] }, style]}
    >
      {indeterminate ? (
        <RunningPiece color={colors[color]} />
      ) : (
        <View style={{ height: '100%', width: `${percent}%`, backgroundColor: colors[color] }} />
      )}
    </View>
  );
}
