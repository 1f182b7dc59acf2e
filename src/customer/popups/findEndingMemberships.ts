import { SubscriptionMetadata } from '@/common';
import type { AccountVehicle, StripeSubscription } from '@/core';
import type { Popup } from '@/features/popups/Popup';

/**
 * The vehicles that a popup so many days before the end of a membership is about. One that comes after the end is about
 * none of them.
 */
export function findEndingMemberships(
  vehicles: AccountVehicle[],
  { delay_in_days, auto_cancel_only }: Pick<Popup, 'delay_in_days' | 'auto_cancel_only'>,
  now = new Date(),
) {
  const delay = delay_in_days ?? 0;
  if (delay >= 0) return [];

  return vehicles.filter(({ subscription }) => {
    if (!subscription?.cancel_at || (auto_cancel_only && !endsByItself(subscription))) return false;
    const noticeAt = new Date(subscription.cancel_at * 1000);
    noticeAt.setDate(noticeAt.getDate() + delay);
    return now >= noticeAt;
  });
}

function endsByItself({ metadata, cancel_at_period_end }: StripeSubscription) {
  return SubscriptionMetadata.parse(metadata).autoCancel.cancelDate !== undefined && !cancel_at_period_end;
}
