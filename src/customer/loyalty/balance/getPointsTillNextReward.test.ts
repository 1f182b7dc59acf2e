import type { LoyaltyRewardTier } from '@/features/loyalty/LoyaltyRewardTier';
import { getPointsTillNextReward } from './getPointsTillNextReward';

test.each([
  ['the nearest one up, whatever their order', [500, 100, 250], 120, 130],
  ['the next one when it just buys one', [100, 250], 100, 150],
  ['none when all can be had', [100, 250], 300, 0],
])('a balance counts toward %s', (_, prices, balance, points) => {
  const tiers = prices.map(points_required => ({ points_required }) as LoyaltyRewardTier);
  expect(getPointsTillNextReward(tiers, balance)).toBe(points);
  expect(tiers.map(({ points_required }) => points_required)).toEqual(prices);
});
