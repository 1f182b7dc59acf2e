import type { LoyaltyRewardTier } from '@/customer/loyalty/LoyaltyRewardTier';

/** What is missing for the next reward up; 0 when there is none. A balance that just buys one counts toward the next. */
export function getPointsTillNextReward(rewardTiers: LoyaltyRewardTier[] | undefined, balance: number) {
  const prices = rewardTiers?.map(({ points_required }) => points_required ?? 0) ?? [];
  const next = prices.sort((one, other) => one - other).find(price => price > balance);
  return next ? next - balance : 0;
}
