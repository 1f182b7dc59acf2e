import { SubscriptionMetadata } from '@/common';
import type { StripeSubscription } from '@/core';

/** Whether a coupon gives the membership a price of its own at present. */
export function isFixedCouponAppliedToSubscription({ metadata }: Pick<StripeSubscription, 'metadata'>): boolean {
  const { forever, expirationDate } = SubscriptionMetadata.parse(metadata).coupon?.expiration ?? {};
  return !!forever || (!!expirationDate && expirationDate.getTime() > Date.now());
}
