import { coneHeightAtVolume, coneVolumeAtHeight } from '@/util/geometry';
import { clamp } from '@/util/math';

/** The half widths of a catch cup and where they are, from its rim down. Its bottom is round below the last. */
export const cup = {
  rim: { y: 0, radius: 13 },
  middle: { y: 20, radius: 8 },
  bottom: { y: 38, radius: 5 },
};
export const cupHeight = cup.bottom.y;

/** Millilitres. */
export const maxVolume = 50;
const middleVolume = 15;

const section = (top: { y: number; radius: number }, bottom: { y: number; radius: number }) => ({
  base: bottom.y,
  radius: bottom.radius,
  slope: (bottom.y - top.y) / (top.radius - bottom.radius),
});
const lower = section(cup.middle, cup.bottom);
const upper = section(cup.rim, cup.middle);

/** How much of the drawing's volume a millilitre is. */
const scale = coneVolumeAtHeight(lower.slope, lower.radius, lower.base - cup.middle.y) / middleVolume;

/** Where the surface of so much water is. */
export function yForVolume(ml: number): number {
  const [{ base, radius, slope }, below] = ml > middleVolume ? [upper, middleVolume] : [lower, 0];
  return base - coneHeightAtVolume(slope, radius, (ml - below) * scale);
}

/** How much water there is when its surface is there. */
export function volumeForY(y: number): number {
  const [{ base, radius, slope }, below] = y < cup.middle.y ? [upper, middleVolume] : [lower, 0];
  return below + coneVolumeAtHeight(slope, radius, base - y) / scale;
}

export function radiusAtY(y: number): number {
  const { base, radius, slope } = y < cup.middle.y ? upper : lower;
  return radius + (base - y) / slope;
}

/** The whole millilitres that a finger at this height means. */
export const pickedVolume = (y: number): number =>
  Math.floor(clamp(volumeForY(clamp(y, 0, cupHeight)), 0, maxVolume));

/** The outline of the cup's inside up to a height, so far from its walls. */
export function cupPath(y: number, inset = 0): string {
  const corners = [{ y, radius: radiusAtY(y) }, ...(y < cup.middle.y ? [cup.middle] : []), cup.bottom];
  const wall = corners.map(corner => ({ x: corner.radius - inset, y: corner.y }));
  const left = wall.map(point => `${-point.x} ${point.y}`).join(' L ');
  const right = wall.toReversed().map(point => `${point.x} ${point.y}`);
  const round = cup.bottom.radius - inset;
  return `M ${left} A ${round} ${round} 0 0 0 ${right.join(' L ')}`;
}
