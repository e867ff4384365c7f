/*
 * Draws a catch cup from the geometry in `cup`, and lets people set its volume by dragging.
 * CatchCup only draws the millilitres it is given. InteractableCatchCup keeps the volume in live
 * state, turns a finger's height into millilitres and draws a CatchCup with the result. Heights
 * are in units of the drawing and grow downwards from the rim at 0, so more water means a smaller
 * y.
 */
import Svg, { Ellipse, G, Line, Path, Text } from 'react-native-svg';
import { cup, cupHeight, cupPath, maxVolume, pickedVolume, radiusAtY, yForVolume } from './cup';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';
import { adjustable } from '../touch/adjustable';
import { stepClamp } from '@/util/math';
import { useLiveState } from '../hooks/live-state';
import { usePan } from '../touch/pan-responder';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

/**
 * Height of an ellipse for its width, which makes the round rim and surface look seen from
 * slightly above: the rim's radius of 13 gives 1.3.
 */
const flat = 0.1;
/** The drawing with room for the round bottom and for the figures beside the marks. */
const box = { x: -18, y: -3, width: 36, height: cupHeight + cup.bottom.radius + 5 };

/** Its width for its height. */
export const cupShape = box.width / box.height;

/**
 * Only marks longer than 2 get a figure, so the short ones between them stay bare even when
 * `numbered` is set.
 */
const marks = [
  ...[5, 10, 15, 20, 30, 40, 50].map(value => ({ value, length: 3.5 })),
  ...[2.5, 7.5, 12.5, 17.5, 25, 35, 45].map(value => ({ value, length: 1.8 })),
];

interface CatchCupProps {
  readonly ml?: number;
  /** Shows what the marks mean, for a cup that is large enough to be read. */
  readonly numbered?: boolean;
  readonly style?: StyleRef;
}

/** A measuring cup with so much water in it. */
export function CatchCup({ ml = 0, numbered = false, style }: CatchCupProps) {
  const { colors } = useTheme();
  // The larger y is the lower one, so more water than the cup can hold stops at the rim instead of
  // being drawn above it.
  const surface = Math.max(yForVolume(ml), cup.rim.y);
  // The 0.6 matches the inset of the water's outline, so surface and body end at the same distance
  // from the wall.
  const water = { cy: surface, rx: radiusAtY(surface) - 0.6, ry: flat * radiusAtY(surface) };
  return (
    <View style={['left-to-right', { aspectRatio: cupShape }, style]}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`${box.x} ${box.y} ${box.width} ${box.height}`}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {ml > 0 && (
          <G fill={colors['water-fill']}>
            <Path d={cupPath(surface, 0.6)} />
            <Ellipse {...water} />
            <Ellipse {...water} fill={colors.white} fillOpacity={0.35} />
          </G>
        )}
        <G stroke={colors.muted} strokeWidth={0.5}>
          <Path d={cupPath(0)} />
          <Ellipse rx={cup.rim.radius} ry={flat * cup.rim.radius} />
        </G>
        {marks.map(({ value, length }) => {
          const y = yForVolume(value);
          // The wall leans, so each mark starts from the radius at its own height and runs
          // inwards.
          const wall = radiusAtY(y);
          return (
            <G key={value}>
              <Line x1={wall - length} x2={wall} y1={y} y2={y} stroke={colors.text} strokeWidth={0.33} />
              {numbered && length > 2 && (
                <Text x={wall + 1.2} y={y + 0.8} fontSize={2.3} fill={colors.text}>
                  {value}
                </Text>
              )}
            </G>
          );
        })}
      </Svg>
    </View>
  );
}

interface InteractableCatchCupProps {
  /** What the cup holds at first. From then on people fill it. */
  readonly ml?: number;
  readonly didChange?: (ml: number) => void;
  readonly accessibilityLabel: string;
  readonly style?: StyleRef;
}

/** A cup that people fill up to their finger, in whole millilitres. */
export function InteractableCatchCup({
  ml = 0,
  didChange,
  accessibilityLabel,
  style,
}: InteractableCatchCupProps) {
  const t = useT();
  const [volume, currentVolume, setVolume] = useLiveState(() => ml);
  // Compares with the live volume, as several moves can come before the next drawing. didChange is
  // thus called only when the whole millilitres differ.
  const fill = (next: number) => {
    if (next !== currentVolume()) setVolume(next, didChange);
  };
  // Turns a height in the view into one in the drawing, whose box is 48 high and starts at -3: a
  // finger halfway down gives -3 + 0.5 * 48 = 21.
  const follow = ({ y, height }: { y: number; height: number }) =>
    fill(pickedVolume(box.y + (y / height) * box.height));
  return (
    <View
      {...usePan({ onStart: follow, onMove: follow })}
      {...adjustable({
        value: volume,
        minimum: 0,
        maximum: maxVolume,
        step: 5,
        text: t('units/ml', volume),
        // Steps take the same way through `fill` as a finger, but go by 5 ml where a finger picks
        // single ones.
        onChange: next => fill(stepClamp(next, 5, 0, maxVolume)),
      })}
      accessibilityLabel={accessibilityLabel}
      style={['drag-area', 'align-self-center', style]}
    >
      <CatchCup ml={volume} numbered style="h-100%" />
    </View>
  );
}
