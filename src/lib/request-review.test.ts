/*
 * Checks when the question for a review is put and when its time is written down, with the store's
 * side mocked and the stamp held in the same storage that the function reads.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { clearMmkv, readMmkv, writeMmkv } from '@/db/core';
import { requestInAppReview } from './request-review';
import { requestReview } from '@/platform/review';

vi.mock('@/platform/review');

const stamp = () => readMmkv('common', 'requested-iar-at', 'string');
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

beforeEach(async () => {
  // Calls counted in one row would otherwise add to those of the next.
  vi.resetAllMocks();
  await clearMmkv('common', 'requested-iar-at');
});

it.each([
  ['never', undefined, true, true],
  ['27 days ago', 27, true, false],
  ['29 days ago', 29, true, true],
  ['29 days ago, and the store does not take the question', 29, false, true],
])('people who were asked %s', async (_when, days, isTaken, isAsked) => {
  const before = days === undefined ? undefined : daysAgo(days);
  if (before !== undefined) writeMmkv('common', 'requested-iar-at', before);
  vi.mocked(requestReview).mockResolvedValue(isTaken);
  await requestInAppReview();
  expect(requestReview).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  // A question that was not taken leaves the old stamp, so the next call may ask again.
  expect(stamp() !== before).toBe(isAsked && isTaken);
});
