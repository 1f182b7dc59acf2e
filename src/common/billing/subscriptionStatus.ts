import { EStripeSubscriptionStatus } from './EStripeSubscriptionStatus';
import { ESubscriptionStatus } from './ESubscriptionStatus';
import type { Subscription } from './Subscription';

export function calculateSubscriptionStatus(
  subscription: Pick<Subscription, 'status'> | null | undefined,
): ESubscriptionStatus {
  if (!subscription?.status) return ESubscriptionStatus.None;
  return PLATFORM_STATUSES[subscription.status] ?? ESubscriptionStatus.Other;
}

/** Whether the membership still counts: one that is overdue or on trial does. */
export function calculateIsActiveSubscription(subscription: Pick<Subscription, 'status'> | null | undefined): boolean {
  return calculateIsSubscriptionStatusActiveStatus(subscription?.status);
}

/** Whether there is a membership to change. One whose first payment is still missing is bought anew. */
export function calculateHasJoined(subscription: Pick<Subscription, 'status'> | null | undefined): boolean {
  return calculateIsActiveSubscription(subscription) && subscription?.status !== EStripeSubscriptionStatus.Incomplete;
}

/** Whether a payment has failed that can be made up for. The provider calls it "unpaid" once it has stopped trying. */
export function calculateIsPastDue(subscription: Partial<Pick<Subscription, 'status'>> | null | undefined): boolean {
  const status = subscription?.status;
  return status === EStripeSubscriptionStatus.PastDue || status === EStripeSubscriptionStatus.Unpaid;
}

export function calculateIsSubscriptionStatusActiveStatus(stripeStatus: string | null | undefined): boolean {
  return (
    !!stripeStatus &&
    stripeStatus !== EStripeSubscriptionStatus.Canceled &&
    stripeStatus !== EStripeSubscriptionStatus.IncompleteExpired
  );
}

export function calculateIsActiveStatus(status: ESubscriptionStatus | null | undefined): boolean {
  return !!status && status !== ESubscriptionStatus.None && status !== ESubscriptionStatus.Canceled;
}

export function getIsAccountActive(status: ESubscriptionStatus): boolean {
  return status === ESubscriptionStatus.Active || status === ESubscriptionStatus.Overdue;
}

const PLATFORM_STATUSES: Partial<Record<string, ESubscriptionStatus>> = {
  [EStripeSubscriptionStatus.Active]: ESubscriptionStatus.Active,
  [EStripeSubscriptionStatus.Canceled]: ESubscriptionStatus.Canceled,
  [EStripeSubscriptionStatus.IncompleteExpired]: ESubscriptionStatus.Canceled,
  [EStripeSubscriptionStatus.PastDue]: ESubscriptionStatus.Overdue,
  [EStripeSubscriptionStatus.Incomplete]: ESubscriptionStatus.Overdue,
  [EStripeSubscriptionStatus.Unpaid]: ESubscriptionStatus.Overdue,
  [EStripeSubscriptionStatus.Trailing]: ESubscriptionStatus.Other,
} satisfies Record<EStripeSubscriptionStatus, ESubscriptionStatus>;
