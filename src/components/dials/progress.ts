import { clamp } from '@/util/math';
import { fullTurn } from './arc-path';

/** How far something has come: a part of a whole, a share from 0 to 1, or an angle. */
export interface Progress {
  readonly completeValue?: number;
  readonly maxValue?: number;
  readonly percentComplete?: number;
  readonly degrees?: number;
}

/** The arc's angle. Where nothing is known, a quarter of the ring shows that something is going on. */
export function progressDegrees({
  completeValue,
  maxValue,
  percentComplete,
  degrees = 90,
}: Progress): number {
  const isPart = completeValue !== undefined && maxValue !== undefined;
  const share = isPart ? completeValue / maxValue : percentComplete;
  if (share === undefined) return degrees % 360;
  return Number.isNaN(share) ? 0 : clamp(360 * share, 0, fullTurn);
}
