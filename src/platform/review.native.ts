/*
 * Answers false, without asking, where no store review is available.
 */
import * as StoreReview from 'expo-store-review';

export async function requestReview(): Promise<boolean> {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
