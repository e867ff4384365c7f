import Svg, { Path } from 'react-native-svg';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';
import { adjustable } from '../touch/adjustable';
import { animate } from '../motion';
import { clamp } from '@/util/math';
import { useIsShown } from '../hooks/shown';
import { useLiveState } from '../hooks/live-state';
import { usePan } from '../touch/pan-responder';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

/** Two waves side by side, as wide as the gauge each, and the water below them. */
const waves = 'M 0 4 Q 24 0 48 4 T 96 4 T 144 4 T 192 4 V 104 H 0 Z';

/** Water that runs past, so that its surface swings; it rests when the phone's owner asked for less motion. */
function Wave({ size }: { readonly size: number }) {
  const { colors } = useTheme();
  const [{ animation, values }] = useState(() =>
    animate({ x: [0, -0.96] }, { iterations: 'infinite', duration: 2400, easing: 'linear' }),
  );
  const isShown = useIsShown();
  useEffect(() => {
    if (!isShown) return undefined;
    animation.start();
    return () => animation.stop();
  }, [animation, isShown]);
  return (
    <Animated.View style={{ transform: [{ translateX: Animated.multiply(values.x, size) }] }}>
      <Svg width={size * 1.92} height={size * 1.04} viewBox="0 0 192 104">
        <Path d={waves} fill={colors['program-smart']} />
      </Svg>
    </Animated.View>
  );
}

interface FillGaugeProps {
  /** From 0 to 100; undefined as long as nobody knows. */
  readonly percent: number | undefined;
  readonly size?: number;
  readonly style?: StyleRef;
}

/** A share as water in a round glass. */
export function FillGauge({ percent, size = 120, style }: FillGaugeProps) {
  const t = useT();
  const surface = 0.96 * (1 - clamp(percent ?? 0, 0, 100) / 100) - 0.06;
  return (
    <View
      style={['r-50', 'border-program-a', { width: size, height: size, borderWidth: 0.015 * size }, style]}
    >
      <View
        style={['r-50', 'overflow-hidden', 'left-to-right', 'flex-1', 'bg-glass', { margin: 0.025 * size }]}
      >
        <View style={['absolute', { top: surface * size, left: 0 }]}>
          <Wave size={size} />
        </View>
        <View style={['absolute-fill', 'center-center']}>
          <Text
            allowFontScaling={false}
            style={['text-ink', 'bold', 'tabular', { fontSize: Math.min(0.27 * size, 40) }]}
          >
            {percent === undefined ? '–' : t('percent-format', Math.round(percent))}
          </Text>
        </View>
      </View>
    </View>
  );
}

interface DraggableFillGaugeProps extends FillGaugeProps {
  /** While the finger moves. */
  readonly onChange?: (percent: number) => void;
  /** Once the finger has left, and after each step of a screen reader or a key. */
  readonly didChange?: (percent: number) => void;
  readonly accessibilityLabel: string;
}

/** A gauge that opens with the given share. From then on people drag its water up and down. */
export function DraggableFillGauge({
  percent: first,
  onChange,
  didChange,
  accessibilityLabel,
  ...gauge
}: DraggableFillGaugeProps) {
  const t = useT();
  const [percent, currentPercent, setPercent] = useLiveState<number | undefined>(() => first);
  const change = (next: number) => {
    setPercent(next);
    onChange?.(next);
  };
  const pan = usePan({
    onMove: ({ y, height }) => change(Math.floor(clamp(1 - y / height, 0, 1) * 100)),
    onMoveEnd: () => {
      const chosen = currentPercent();
      if (chosen !== undefined) didChange?.(chosen);
    },
  });
  const step = (next: number) => {
    change(next);
    didChange?.(next);
  };
  return (
    <View
      {...pan}
      {...adjustable({
        value: percent ?? 50,
        minimum: 0,
        maximum: 100,
        step: 5,
        text: percent === undefined ? t('unknown') : t('percent-format', percent),
        onChange: step,
      })}
      accessibilityLabel={accessibilityLabel}
      style={['drag-area', 'align-self-center']}
    >
      <FillGauge {...gauge} percent={percent} />
    </View>
  );
}
