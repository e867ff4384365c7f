import { type Paint, paints } from '@/styles/paints';
import { type PictureName, pictureOf } from './pictures';
import { type Shapes, isGroup } from './drawing';
import Svg, { G, Path } from 'react-native-svg';
import type { StyleRef } from '@/styles/theme';
import { View } from 'react-native';
import { useTheme } from '@/styles/core';

type Colors = Readonly<Record<Paint, string>>;

const draw = (shapes: Shapes, colors: Colors) =>
  shapes.map((item, index) => {
    if (isGroup(item)) {
      const { x, y, scale = 1 } = item;
      return (
        <G key={index} transform={`translate(${x} ${y}) scale(${scale})`}>
          {draw(item.shapes, colors)}
        </G>
      );
    }
    const [paint, path, line] = item;
    const look =
      line === undefined
        ? { fill: colors[paint] }
        : { fill: 'none', stroke: colors[paint], strokeWidth: line };
    return <Path key={index} d={path} {...look} />;
  });

interface PictureProps {
  readonly name: PictureName;
  /** Its width in points. The height follows, unless the style sets either. */
  readonly size?: number;
  readonly style?: StyleRef;
  /** Fills the box that the style gives it like a photo does: nothing left free, the edges cut off. */
  readonly crop?: boolean;
  /** What a screen reader says. Without one the picture only decorates the words beside it. */
  readonly label?: string;
}

/** One of the app's own pictures, in the colours of the theme. */
export function Picture({ name, size, style, label, crop = false }: PictureProps) {
  const theme = useTheme();
  const { width, height, shapes } = pictureOf(name);
  const given = theme.style(style);
  const free = given.width === undefined && given.height === undefined;
  const whole = given.width !== undefined && given.height !== undefined;
  const spoken =
    label === undefined
      ? ({ 'aria-hidden': true } as const)
      : ({ accessible: true, role: 'img', 'aria-label': label } as const);
  return (
    // A photo may take the drawing's place while people press it, and a press on what has gone counts for nothing.
    <View
      {...spoken}
      pointerEvents="none"
      style={[
        { overflow: 'hidden' },
        !crop && !whole && { aspectRatio: width / height },
        !crop && free && { width: size ?? width },
        given,
      ]}
    >
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${width} ${height}`}
        preserveAspectRatio={crop ? 'xMidYMid slice' : 'xMidYMid meet'}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {draw(shapes, paints[theme.scheme])}
      </Svg>
    </View>
  );
}
