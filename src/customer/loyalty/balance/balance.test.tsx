import { inCustomerApp } from '@test/inCustomerApp';
import { renderWithTheme } from '@test/renderWithTheme';
import { render, screen } from '@testing-library/react-native';
import type { LoyaltyRewardTier } from '@/customer/loyalty/LoyaltyRewardTier';
import { getPointsTillNextReward } from './getPointsTillNextReward';
import { LoyaltBalanceCardContent } from './LoyaltyRewardsBalanceCard';
import { PointsTillNextRewardText } from './PointsTillNextRewardText';

const toTiers = (prices: number[]) => prices.map(points_required => ({ points_required }) as LoyaltyRewardTier);

test.each([
  ['the nearest one up, whatever their order', [500, 100, 250], 120, 130],
  ['the next one when it just buys one', [100, 250], 100, 150],
  ['none when all can be had', [100, 250], 300, 0],
])('a balance counts toward %s', (_, prices, balance, points) => {
  const tiers = toTiers(prices);
  expect(getPointsTillNextReward(tiers, balance)).toBe(points);
  expect(tiers).toEqual(toTiers(prices));
});

const TENANT_TEXT = '[Points] [PointsName]! Yes, [Points].';

test.each([
  ['Only 1,250 more Points', 250, undefined],
  ['Only 1 more Point', 1499, 'Only [Points] more [PointsName] for your next reward!'],
  ['1250 Points! Yes, 1250.', 250, TENANT_TEXT],
])('%s', (line, loyaltyBalance, text) => {
  renderWithTheme(
    <PointsTillNextRewardText
      loyaltyBalance={loyaltyBalance}
      rewardTiers={toTiers([1500])}
      pointsNamePlural="points"
      pointsNameSingular="point"
      autoCapitalizePointsName
    />,
    { texts: text ? { LOYALTY_NEXT_REWARD: text } : {} },
  );
  expect(screen.getByText(line)).toBeTruthy();
});

test('the condensed card has only the balance', async () => {
  render(<LoyaltBalanceCardContent condensed />, { wrapper: inCustomerApp('family') });
  await screen.findByText('450');
  expect(screen.getByText('Drops Balance')).toBeTruthy();
  expect(screen.queryByText(/next reward/)).toBeNull();
});
