import { Platform } from 'react-native';
import { ErrorUtility, environment } from '@/core';
import { openLink } from '@/sdk/links';
import { storeReview } from '@/sdk/store-review';

export const StoreReviewService = {
  /** Asks for a rating within the app, where the system can. Gives whether it could. */
  tryRequest: () =>
    ErrorUtility.watchError(async () => {
      const isAvailable = await storeReview.isAvailable();
      if (isAvailable) await storeReview.request();
      return isAvailable;
    }),

  /** Opens the app's page in the store, at its reviews. */
  goToStore: () =>
    ErrorUtility.watchError(async () => {
      const page = STORE_PAGES[Platform.OS];
      if (page) await openLink(`${page}${page.includes('?') ? '&' : '?'}showAllReviews=true`);
    }),
};

const STORE_PAGES: Partial<Record<typeof Platform.OS, string>> = {
  ios: environment.stores.appStoreUrl,
  android: environment.stores.playStoreUrl,
};
