import type { StripeSubscription } from '@/core';

/** The last day that is paid, as the device writes dates. */
export function useSubscriptionPeriodEndDate(
  subscription: Pick<StripeSubscription, 'current_period_end'> | null | undefined,
) {
  const seconds = subscription?.current_period_end;
  return seconds ? new Date(seconds * 1000).toLocaleDateString() : undefined;
}
