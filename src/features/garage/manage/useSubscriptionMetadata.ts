import { calculateIsActiveSubscription, SubscriptionMetadata } from '@/common';
import type { StripeSubscription } from '@/core';

/** What the platform has noted on a membership, and whether one that ends by itself can be extended. */
export function useSubscriptionMetadata(subscription: StripeSubscription | null | undefined) {
  const metadata = SubscriptionMetadata.parse(subscription?.metadata);
  return {
    ...metadata,
    canExtend:
      calculateIsActiveSubscription(subscription) &&
      !subscription?.cancel_at_period_end &&
      metadata.autoCancel.cancelDate !== undefined,
  };
}
