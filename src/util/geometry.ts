/** A point of a drawing; y grows downwards. */
export interface Point {
  readonly x: number;
  readonly y: number;
}

export const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The point on a circle around the origin; 0° is at the top and angles grow clockwise. */
export const polarDegreesToCartesian = (radius: number, degrees: number): Point => ({
  x: radius * Math.cos(radians(degrees - 90)),
  y: radius * Math.sin(radians(degrees - 90)),
});

/** The angle at which a point lies as seen from the origin, from 0° up to but not including 360°. */
export const cartesianToPolarDegrees = ({ x, y }: Point): number =>
  ((Math.atan2(y, x) * 180) / Math.PI + 450) % 360;

/** The corners of the box around the points. */
export function extents(points: readonly Point[]): { readonly min: Point; readonly max: Point } {
  const xs = points.map(point => point.x);
  const ys = points.map(point => point.y);
  return {
    min: { x: Math.min(...xs), y: Math.min(...ys) },
    max: { x: Math.max(...xs), y: Math.max(...ys) },
  };
}

/**
 * The volume of a cup filled to a height. The cup has the radius at its bottom and gets wider by one for so
 * many of its height as the slope says.
 */
export function coneVolumeAtHeight(slope: number, radius: number, height: number): number {
  const top = radius + height / slope;
  return (Math.PI * height * (radius ** 2 + radius * top + top ** 2)) / 3;
}

/** The height to which a volume fills such a cup. */
export const coneHeightAtVolume = (slope: number, radius: number, volume: number): number =>
  slope * (Math.cbrt(radius ** 3 + (3 * volume) / (Math.PI * slope)) - radius);
