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
  cancelDate?: OverviewDate | null;
  subscription?: OverviewSubscription | null;
}

/** As text, or in seconds since the epoch. */
type OverviewDate = string | number;

export interface OverviewSubscription {
  subscription_id: string;
  /** An `EStripeSubscriptionStatus`, or one that the provider has added since. */
  status: string;
  cancel_at?: OverviewDate | null;
  canceled_at?: OverviewDate | null;
  current_period_end?: OverviewDate | null;
  pause_effective_date?: OverviewDate | null;
  pause_end_date?: OverviewDate | null;
  auto_cancel_date?: OverviewDate | null;
}
