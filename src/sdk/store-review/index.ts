import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's own question for a rating, which the system shows over the app. */
export const storeReview = {
  isAvailable: () => isAvailableAsync(),
  request: () => requestReview(),
};
