import { isTimeTold, trueNow } from '@/util/true-time';
import { readMmkv, writeMmkv } from '@/db/core';

const place = ['common', 'latest-moment'] as const;

const latestMoment = () => Number(readMmkv(...place, 'number') ?? 0);

/** Notes the present moment. What the cloud says of the time counts for more than a clock that was ahead. */
export function noteMoment(): void {
  const now = trueNow();
  if (isTimeTold() || now > latestMoment()) writeMmkv(...place, now);
}

/**
 * The phone has known a later moment than this one, by more than clocks are put right. Somebody may have set its clock
 * back to a day on which they were still let in: only the cloud can tell what time it is.
 */
export const isClockSetBack = (putRightMs: number): boolean =>
  !isTimeTold() && trueNow() < latestMoment() - putRightMs;
