import type { ELoyaltyRedemptionType, ELoyaltyTransactionCategory, ETransactionTypeKey } from '@/common';

/** The points that a customer has, and how they came and went. */
export interface LoyaltySummary {
  pointsAvailable?: number | null;
  pointsExpiringSoon: number;
  pointsRecentlyExpired: number;
  /** The latest first. */
  transactionHistory: LoyaltyTransaction[];
}

/** Points that were added or taken. Those added with a date of expiry are a batch: what is left of it expires then. */
export interface LoyaltyTransaction {
  id: number | string;
  created: string;
  adjustment_amount: number;
  category: `${ELoyaltyTransactionCategory}`;
  expiration_date?: string | null;
  points_remaining?: number | null;
  /** What points were exchanged for, in cents. */
  credit_amount?: number | null;
  /** The purchase that earned the points. Missing while it is pending. */
  invoice?: { invoice_type?: `${ETransactionTypeKey}` | null } | null;
  rewardTier?: { redemption_type: `${ELoyaltyRedemptionType}` } | null;
}

export const NO_POINTS: LoyaltySummary = {
  pointsAvailable: 0,
  pointsExpiringSoon: 0,
  pointsRecentlyExpired: 0,
  transactionHistory: [],
};
