import type { ShapeKind, ShapeMeasure } from '@/data/landscape';
import Svg, { Circle, Path } from 'react-native-svg';
import { View } from '@/components/core';
import { arcPath } from '@/components/dials/arc-path';
import { useHeightInTexts } from '@/components/hooks/short-window';
import { useTheme } from '@/styles/core';

interface ShapeDrawingProps extends Readonly<Record<ShapeMeasure, number>> {
  readonly kind: ShapeKind;
}

/** The path around the sprinkler at the origin, in feet. */
function outline({ kind, radius, angle, width, length }: ShapeDrawingProps): string {
  if (kind === 'rectangle') return `M${-width / 2} ${-length / 2}h${width}v${length}h${-width}z`;
  const around = arcPath(radius, 0, kind === 'arc' ? angle : 360);
  return around === '' ? '' : `${around.replace('M', 'M 0 0 L')} z`;
}

/** What one sprinkler waters, to scale, with the sprinkler in the middle. */
export function ShapeDrawing(shape: ShapeDrawingProps) {
  const { colors } = useTheme();
  // The sliders below it are to be seen, too.
  const maxWidth = Math.min(280, useHeightInTexts() * 0.33);
  // The largest of each kind fills the drawing.
  const reach = shape.kind === 'rectangle' ? 25 : 50;
  return (
    <View
      aria-hidden
      style={[
        'align-self-center',
        'w-100%',
        'ar-1',
        'r-16',
        'overflow-hidden',
        'bg-leaf-ground',
        { maxWidth },
      ]}
    >
      <Svg width="100%" height="100%" viewBox={`${-reach} ${-reach} ${2 * reach} ${2 * reach}`}>
        <Path d={outline(shape)} fill={colors['sprinkler-shape-yellow']} />
        <Circle r={reach / 25} fill={colors.text} />
      </Svg>
    </View>
  );
}
