import { expoModule } from './modules-core';

/* expo-store-review 58, StoreReviewModule.kt and .swift. */

export const storeReview = expoModule('ExpoStoreReview', {
  isAvailableAsync: async () => true,
  requestReview: async () => {},
});
