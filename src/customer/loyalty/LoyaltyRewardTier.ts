import type { ELoyaltyRedemptionType } from '@/common';

/** A reward that a number of points buys. */
export interface LoyaltyRewardTier {
  id: number;
  points_required?: number | null;
  display_name?: string | null;
  /** Stands above the screen that redeems it. */
  redeemed_title?: string | null;
  redemption_option_icon_image?: string | null;
  redemption_option_main_image?: string | null;
  reward_description?: string | null;
  redemption_type: `${ELoyaltyRedemptionType}`;
}
