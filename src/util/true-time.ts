import { clamp } from './math';

/** By how much the phone's clock is behind that of the cloud, as far as the cloud's answers prove it wrong. */
let behindMs = 0;

/** What the header of an answer leaves open: it tells whole seconds. */
const precisionMs = 1_000;

/** Less than this is no clock that somebody has put right, and harms no timer. */
const noticeableMs = 30_000;

/** The phone's clock beside one that nobody can set. Only a sleeping phone may stop that. */
const setTo = () => Date.now() - performance.now();

/** How the phone's clock was set when the cloud last told the time. */
let toldWhenSetTo: number | undefined;

const movedMs = () => setTo() - (toldWhenSetTo ?? setTo());

/** Learns from the time that an answer of the cloud tells, given when the phone asked and heard by its own clock. */
export function noteCloudTime(told: string | null, askedAt: number, heardAt = Date.now()): void {
  const time = Date.parse(told ?? '');
  // What took longer than that, or less than no time, was answered while the clock was being set.
  if (Number.isNaN(time) || heardAt < askedAt || heardAt - askedAt > noticeableMs) return;
  behindMs = clamp(behindMs, time - heardAt, time + precisionMs - askedAt);
  toldWhenSetTo = setTo();
}

/** Whether the cloud has told the time since the phone's clock was last set, or the phone slept. */
export const isTimeTold = (): boolean => toldWhenSetTo !== undefined && Math.abs(movedMs()) < noticeableMs;

/**
 * The phone's clock was right when it was last held against the cloud's, and nobody has set it back since: it can be
 * believed where there is nobody to ask. It may be wrong by so much.
 */
export const isPhoneTrusted = (doubtMs = noticeableMs): boolean =>
  Math.abs(behindMs) < doubtMs && movedMs() > -doubtMs;

/** The clock has moved by what it was wrong: it was put right. */
const isPutRight = () => !isPhoneTrusted() && Math.abs(movedMs() - behindMs) < noticeableMs;

/**
 * The present moment, in epoch milliseconds, also on a phone whose clock is wrong. What timers and the cloud tell of
 * a run can be held against this.
 */
export const trueNow = (): number => Date.now() + (isPutRight() ? 0 : behindMs);
