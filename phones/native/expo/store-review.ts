import { expoModule } from './modules-core';

/* expo-store-review 58.0, StoreReviewModule.kt and .swift. */

export const storeReview = expoModule('ExpoStoreReview', {
  isAvailableAsync: async () => true,
  requestReview: async () => {},
});
