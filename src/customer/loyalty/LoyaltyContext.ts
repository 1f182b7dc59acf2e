import { initializeContext } from '@/core';
import type { LoyaltyConfiguration } from '@/features/loyalty/useFetchLoyaltyConfig';
import type { LoyaltyRewardTier } from './LoyaltyRewardTier';
import type { LoyaltySummary } from './LoyaltySummary';

/** The programme of points, the rewards around the customer, and the points that they have. */
export interface LoyaltyContextValue {
  isLoyaltyActive: boolean;
  loyaltyConfig?: LoyaltyConfiguration;
  /** In the server's order. */
  rewardTiers?: LoyaltyRewardTier[];
  loyaltyBalance: number;
  loyaltySummary: LoyaltySummary;
  /** Whether there is nothing to show because it couldn't be loaded. */
  isLoyaltyMissing: boolean;

  loadingLoyaltyConfig: boolean;
  loadingLoyaltySummary: boolean;
  loadingLoyalty: boolean;
  refreshLoyalty: () => Promise<void>;
  /** Does nothing while the summary is being loaded. */
  refreshLoyaltySummary: () => Promise<void>;
  /** For whoever has changed the points: a summary that is on its way may not know of it. Fails when it can't be loaded. */
  reloadLoyaltySummary: () => Promise<LoyaltySummary>;
}

export const [LoyaltyContext, useLoyaltyContext, LoyaltyContextProvider] =
  initializeContext<LoyaltyContextValue>('Loyalty Context');
