import { EStripeSubscriptionStatus } from '@/common';
import type { AccountContextRecord, StripeSubscription } from '@/core';
import type { AccountModificationResponse } from '@/features/accounts/AccountModificationResponse';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import { DEFAULT_ERROR } from '@/features/accounts/getAccountModificationDefaultResponse';

/** Tells how the membership that a change was about has come out of it. `pick` finds it in the changed account. */
export function getAddItemResponse(
  changed: AccountContextRecord | undefined,
  pick: (changed: AccountContextRecord) => StripeSubscription | null | undefined,
): AccountModificationResponse<StripeSubscription> {
  const subscription = (changed && pick(changed)) ?? undefined;
  return { ...((subscription && RESPONSES[subscription.status]) ?? UNKNOWN), additionalData: subscription };
}

const UNKNOWN = { status: EResponseStatus.Warning, message: DEFAULT_ERROR };

const UNPAID = {
  status: EResponseStatus.Warning,
  message:
    'There is an issue with your credit card on file. Please update your card to prevent your subscription from being disrupted',
};

const CANCELED = {
  status: EResponseStatus.Warning,
  message: 'Your subscription has been cancelled and cannot be changed.',
};

const RESPONSES: Partial<Record<string, AccountModificationResponse>> = {
  [EStripeSubscriptionStatus.Active]: { status: EResponseStatus.Success, message: 'Purchase complete!' },
  [EStripeSubscriptionStatus.Incomplete]: {
    status: EResponseStatus.Success,
    message: 'Subscription created and is awaiting payment',
  },
  [EStripeSubscriptionStatus.PastDue]: UNPAID,
  [EStripeSubscriptionStatus.Unpaid]: UNPAID,
  [EStripeSubscriptionStatus.Canceled]: CANCELED,
  [EStripeSubscriptionStatus.IncompleteExpired]: CANCELED,
};
