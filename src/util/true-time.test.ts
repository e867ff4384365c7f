/*
 * Fakes the phone's clock, feeds in answers of the cloud and compares what is then believed. What
 * those answers teach sits in module variables that nothing resets between cases. Each case
 * therefore starts with an answer of its own and can't rely on a fresh state.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { isPhoneTrusted, isTimeTold, noteCloudTime, trueNow } from './true-time';

const now = Date.parse('2026-06-01T10:00:00Z');
const told = (ms: number) => new Date(now + ms).toUTCString();
const minute = 60_000;

beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => void vi.useRealTimers());

it('trusts the phone as long as no answer proves it wrong, and follows the cloud otherwise', () => {
  const ahead = () => (trueNow() - now) / minute;
  noteCloudTime(told(0), now - 200);
  noteCloudTime(told(-2_000), now - 2_500);
  noteCloudTime(null, now);
  noteCloudTime('soon', now);
  expect(ahead()).toBe(0);
  // This answer allows -240 to -239 seconds, and the correction moves only to the nearer end: -239
  // seconds, or -3.98 minutes, hence the loose comparison.
  noteCloudTime(told(-4 * minute), now);
  expect(ahead()).toBeCloseTo(-4, 1);
  noteCloudTime(told(3 * minute), now);
  expect(ahead()).toBeCloseTo(3, 1);
  noteCloudTime(told(0), now);
  expect(ahead()).toBeCloseTo(0, 1);
});

it.each([
  ['was wrong and is put right', 180, 180, 0, false],
  ['is wrong and runs on while the phone sleeps', 180, 480, 180, false],
  ['is right and runs on while the phone sleeps', 0, 480, 0, true],
  ['was right and is set back', 0, -60, 0, false],
])('a phone whose clock %s asks for the time anew', (_what, behind, moves, stillBehind, isTrusted) => {
  noteCloudTime(told(behind * minute), now);
  expect([isTimeTold(), isPhoneTrusted()]).toEqual([true, behind === 0]);
  // Moves the date but not `performance.now()`, which is how both a clock being set and a phone
  // that slept look to the module.
  vi.setSystemTime(now + moves * minute);
  expect([isTimeTold(), isPhoneTrusted()]).toEqual([false, isTrusted]);
  expect((trueNow() - Date.now()) / minute).toBeCloseTo(stillBehind, 1);
  noteCloudTime(new Date(now).toUTCString(), Date.now());
  expect([isTimeTold(), trueNow()]).toEqual([true, expect.closeTo(now, -4)]);
});

it('believes a phone that is two minutes slow and has slept where some minutes do no harm', () => {
  noteCloudTime(told(2 * minute), now);
  vi.setSystemTime(now + 480 * minute);
  expect([isTimeTold(), isPhoneTrusted(), isPhoneTrusted(10 * minute)]).toEqual([false, false, true]);
});
