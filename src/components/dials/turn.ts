import { clamp, toPrecision } from '@/util/math';
import { fullTurn } from './arc-path';

/** How far a ring is turned: the angle of its end and the whole turns before it. */
export interface Turn {
  readonly degrees: number;
  readonly rotations: number;
}

/** A ring as it opens: full once all its turns are made. */
export const openAt = ({ degrees, rotations }: Turn, maxRotations: number): Turn =>
  rotations >= maxRotations
    ? { degrees: fullTurn, rotations: maxRotations }
    : { degrees: degrees % 360, rotations };

/**
 * The ring after the finger came to another angle. Over the top it gains or loses a turn. At both ends it stays
 * where it is until the finger is back in the last quarter.
 */
export function turnTo({ degrees, rotations }: Turn, finger: number, maxRotations: number): Turn {
  const gained = finger <= 90 && degrees >= 270 ? 1 : 0;
  const lost = finger >= 270 && degrees <= 90 ? 1 : 0;
  const turns = rotations + gained - lost;
  if (turns >= maxRotations && finger <= 270) return { degrees: fullTurn, rotations: maxRotations };
  if (turns < 0) return { degrees: 0, rotations: 0 };
  return { degrees: finger, rotations: Math.min(turns, maxRotations - 1) };
}

/** Where the ring comes to rest when the finger leaves it. */
export const snapTo = ({ degrees, rotations }: Turn, step: number): Turn => ({
  degrees: clamp(toPrecision(Math.round(degrees / step) * step, 2), 0, fullTurn),
  rotations,
});
