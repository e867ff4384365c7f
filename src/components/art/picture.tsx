import { type Drawing, type Shapes, isGroup } from './drawing';
import { type Paint, paints } from '@/styles/paints';
import { type PictureName, pictures } from './pictures';
import Svg, { G, Path } from 'react-native-svg';
import type { StyleRef } from '@/styles/theme';
import { View } from 'react-native';
import { useTheme } from '@/styles/core';

type Colors = Readonly<Record<Paint | 'tint', string>>;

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

interface InnerPictureProps {
  readonly name: PictureName;
  /** Its left and its upper edge. */
  readonly x?: number;
  readonly y?: number;
  readonly size: number;
}

/** A picture as part of a larger drawing, in the units of that drawing. */
export function InnerPicture({ name, x = 0, y = 0, size }: InnerPictureProps) {
  const { scheme } = useTheme();
  const { width, shapes } = pictures[name];
  return (
    <G strokeLinecap="round" strokeLinejoin="round">
      {draw([{ x, y, scale: size / width, shapes }], { ...paints[scheme], tint: 'none' })}
    </G>
  );
}

interface LookProps {
  /** Its width in points. The height follows, unless the style sets either. */
  readonly size?: number;
  readonly style?: StyleRef;
  /** Fills the box that the style gives it like a photo does: nothing left free, the edges cut off. */
  readonly crop?: boolean;
  /** What a screen reader says. Without one the picture only decorates the words beside it. */
  readonly label?: string;
}

interface ArtProps extends LookProps {
  readonly drawing: Drawing;
  readonly tint?: string;
}

export function Art({ drawing, size, style, label, tint = 'none', crop = false }: ArtProps) {
  const theme = useTheme();
  const { width, height, shapes } = drawing;
  const given = theme.style(style);
  const free = given.width === undefined && given.height === undefined;
  const whole = given.width !== undefined && given.height !== undefined;
  const spoken =
    label === undefined
      ? ({ 'aria-hidden': true } as const)
      : ({ accessible: true, role: 'img', 'aria-label': label } as const);
  return (
    <View
      {...spoken}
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
        {draw(shapes, { ...paints[theme.scheme], tint })}
      </Svg>
    </View>
  );
}

interface PictureProps extends LookProps {
  readonly name: PictureName;
}

/** One of the app's own pictures, in the colours of the theme. */
export const Picture = ({ name, ...look }: PictureProps) => <Art {...look} drawing={pictures[name]} />;
