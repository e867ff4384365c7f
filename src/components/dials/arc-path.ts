import { polarDegreesToCartesian } from '@/util/geometry';

/** A whole turn as far as it can be drawn: an arc that ends where it starts has no way to go. */
export const fullTurn = 359.9;

const at = (radius: number, degrees: number) => {
  const { x, y } = polarDegreesToCartesian(radius, degrees);
  return `${Number(x.toFixed(2))} ${Number(y.toFixed(2))}`;
};

/** The path clockwise along a circle around the origin; an empty one when there is nothing to draw. */
export function arcPath(radius: number, from: number, to: number): string {
  const span = Math.min(to - from, fullTurn);
  if (!(span > 0)) return '';
  return `M ${at(radius, from)} A ${radius} ${radius} 0 ${span > 180 ? 1 : 0} 1 ${at(radius, from + span)}`;
}
