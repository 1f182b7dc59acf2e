import type { EAccountApproach } from '@/common';

/** One account in the list of a user's accounts. Dates are ISO texts. */
export interface AccountOverview {
  external_id__c: string;
  name?: string | null;
  /** Whether the user holds the account. Others are shared with them. */
  isPrimary: boolean;
  primaryAccountHolderName: string;
  isMemberAccount: boolean;
  canDeleteAccount: boolean;
  accountApproach: EAccountApproach;
  /** Of the holder's plan. */
  priceId?: number | null;
  /** Of a change of plan that is still to come. */
  tempStripePriceId?: string | null;
  cancelDate?: string | null;
  subscription?: OverviewSubscription | null;
}

export interface OverviewSubscription {
  subscription_id: string;
  /** An `EStripeSubscriptionStatus`, or one that the provider has added since. */
  status: string;
  cancel_at?: string | null;
  canceled_at?: string | null;
  current_period_end?: string | null;
  pause_effective_date?: string | null;
  pause_end_date?: string | null;
  auto_cancel_date?: string | null;
}
