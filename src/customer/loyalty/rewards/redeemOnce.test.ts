import { ELoyaltyRedemptionType, ELoyaltyTransactionCategory } from '@/common';
import { ConnectionError } from '@/core';
import type { LoyaltyTransaction } from '@/customer/loyalty/LoyaltySummary';
import { redeemOnce } from './redeemOnce';

const { CarWash, Credit } = ELoyaltyRedemptionType;

let history: LoyaltyTransaction[];
beforeEach(() => {
  history = [];
});

function addRedemption(redemption_type: typeof CarWash | typeof Credit) {
  const category = ELoyaltyTransactionCategory.Redeemed;
  history.push({ id: history.length, created: '', adjustment_amount: -250, category, rewardTier: { redemption_type } });
}

const redeem = (place: string, hasConnection = true) =>
  redeemOnce({
    place,
    points: 250,
    type: CarWash,
    async redeem() {
      if (!hasConnection) throw new ConnectionError('It broke.');
      addRedemption(CarWash);
    },
    loadHistory: async () => [...history],
  });

test.each<[string, () => unknown]>([
  ['was redeemed here', () => redeem('big wash')],
  ['was redeemed on another phone', () => addRedemption(Credit)],
])('a reward whose request never arrived is not taken for one of the same price that %s', async (_, redeemOther) => {
  await expect(redeem('small wash', false)).rejects.toThrow();
  await redeemOther();
  await redeem('small wash');
  expect(history).toHaveLength(2);
});
