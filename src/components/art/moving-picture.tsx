import { Animated, View } from 'react-native';
import { type Paint, paints } from '@/styles/paints';
import { useEffect, useState } from 'react';
import { Picture } from './picture';
import type { PictureName } from './pictures';
import { animate } from '../motion';
import { useTheme } from '@/styles/core';

interface Movement {
  readonly sign: PictureName;
  readonly wave: Paint;
  /** Something is going on for as long as it moves; what only draws attention soon comes to rest. */
  readonly iterations: number | 'infinite';
}

const movements = {
  bluetooth: { sign: 'bluetooth', wave: 'water', iterations: 'infinite' },
  warning: { sign: 'yellow-warning', wave: 'sun', iterations: 3 },
  'water-valve': { sign: 'water-valve', wave: 'green', iterations: 3 },
} as const satisfies Record<string, Movement>;

interface MovingPictureProps {
  readonly name: keyof typeof movements;
  readonly size?: number;
  /** What a screen reader says. Without one the picture only decorates the words beside it. */
  readonly label?: string;
}

/** A sign that sends out waves. It rests when the phone's owner asked for less motion. */
export function MovingPicture({ name, size = 50, label }: MovingPictureProps) {
  const { scheme } = useTheme();
  const { sign, wave, iterations } = movements[name];
  const [{ animation, values }] = useState(() =>
    animate({ scale: [0.5, 1], opacity: [0.5, 0] }, { iterations, duration: 1600 }),
  );
  useEffect(() => {
    animation.start();
    return () => animation.stop();
  }, [animation]);

  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <Animated.View
        style={{
          position: 'absolute',
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: paints[scheme][wave],
          opacity: values.opacity,
          transform: [{ scale: values.scale }],
        }}
      />
      <Picture name={sign} size={size * 0.6} label={label} />
    </View>
  );
}
