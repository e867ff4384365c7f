import { clamp } from './math';

/** By how much the phone's clock is behind that of the cloud, as far as the cloud's answers prove it wrong. */
let behindMs = 0;

/** What the header of an answer leaves open: it tells whole seconds. */
const precisionMs = 1_000;

/** Learns from the time that an answer of the cloud tells, given when the phone asked and heard by its own clock. */
export function noteCloudTime(told: string | null, askedAt: number, heardAt = Date.now()): void {
  const time = Date.parse(told ?? '');
  if (Number.isNaN(time) || heardAt < askedAt) return;
  behindMs = clamp(behindMs, time - heardAt, time + precisionMs - askedAt);
}

/**
 * The present moment, in epoch milliseconds, also on a phone whose clock is wrong. What timers and the cloud tell of
 * a run can be held against this.
 */
export const trueNow = (): number => Date.now() + behindMs;
