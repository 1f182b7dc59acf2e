/** Browsers have no store to rate the app in. */
export const storeReview = {
  isAvailable: async () => false,
  request: async () => {},
};
