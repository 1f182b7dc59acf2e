import { SubscriptionMetadata } from '@/common';
import type { StripeSubscription } from '@/core';

type Discounted = Pick<StripeSubscription, 'metadata' | 'discount'>;

export function isCouponAppliedToSubscription(subscription: Discounted): boolean {
  return !!subscription.discount || isFixedCouponAppliedToSubscription(subscription);
}

/** Whether a coupon gives the membership a price of its own at present. */
export function isFixedCouponAppliedToSubscription({ metadata }: Discounted): boolean {
  const { forever, expirationDate } = SubscriptionMetadata.parse(metadata).coupon?.expiration ?? {};
  return !!forever || (!!expirationDate && expirationDate.getTime() > Date.now());
}
