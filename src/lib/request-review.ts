import { isAfter, now, toIso } from '@/util/time';
import { readMmkv, writeMmkv } from '@/db/core';
import { error } from '@/util/log';
import { requestReview } from '@/platform/review';

const askedAt = ['common', 'requested-iar-at'] as const;

/** Asks for a review in the phone's store, at a moment when something has just gone well; every 4 weeks at most. */
export async function requestInAppReview(): Promise<void> {
  const last = readMmkv(...askedAt, 'string');
  if (last !== undefined && isAfter(last, now().minus({ weeks: 4 }))) return;
  try {
    if (await requestReview()) writeMmkv(...askedAt, toIso());
  } catch (failure) {
    error('Could not ask for a review:', failure);
  }
}
