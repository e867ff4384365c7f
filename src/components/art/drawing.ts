import { arch, disc } from './paths';
import type { Paint } from '@/styles/paints';

/** A filled shape, or a line when it has a width. */
type Shape = readonly [paint: Paint, path: string, line?: number];

/** Shapes that stand elsewhere, or in another size, than they were drawn. */
interface Group {
  readonly x: number;
  readonly y: number;
  readonly scale?: number;
  readonly shapes: Shapes;
}

export type Shapes = readonly (Shape | Group)[];

/** A picture as data: flat shapes, each painted over the ones before. */
export interface Drawing {
  readonly width: number;
  readonly height: number;
  readonly shapes: Shapes;
}

export const isGroup = (item: Shape | Group): item is Group => 'shapes' in item;

/** A square drawing of this size. */
export const square = (size: number, shapes: Shapes): Drawing => ({ width: size, height: size, shapes });

const lawn = { middle: 60, radius: 58 } as const;

/** Things stand on a round patch in the colour of a lawn, so that a white case shows on a white card too. */
export const onLawn = (shapes: Shapes) =>
  square(120, [['ground', disc(lawn.middle, lawn.middle, lawn.radius)], ...shapes]);

/** The part of that patch that lies below a height: the ground that something stands in. */
export function below(y: number) {
  const half = Math.sqrt(lawn.radius ** 2 - (y - lawn.middle) ** 2);
  return arch(lawn.middle - half, y, 2 * half, lawn.radius);
}
