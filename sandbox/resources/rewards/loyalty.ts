import { changeWallet } from '@sandbox/billing/walletTransactions';
import type { SandboxData } from '@sandbox/data/createData';
import { inDays } from '@sandbox/data/inDays';
import type { SandboxPoints } from '@sandbox/data/loyalty';
import { nextId } from '@sandbox/data/nextId';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { storedWash } from '@sandbox/washes/walletWashes';
import { EErrorId, ELoyaltyTransactionCategory, EStoredWashSource, EWalletTransactionCategory } from '@/common';
import type { LoyaltySummary } from '@/customer/loyalty/LoyaltySummary';

/** Points for purchases, and rewards for points. */
export const loyalty: Resource = [
  post('user/loyalty/get-reward-tiers', { 'closestLocationId?': 'text' }, ({ data }) => ({
    rewardTiers: data.loyalty.rewards.map(({ tier }) => tier),
  })),

  post('user/loyalty/user-loyalty-info', { 'limit?': 'number' }, ({ data, user }): LoyaltySummary => {
    const batches = listBatches(data, user.external_id__c);
    const isBetween = (from: number, to: number) => (batch: SandboxPoints) =>
      !!batch.expiration_date && batch.expiration_date > inDays(from) && batch.expiration_date < inDays(to);
    return {
      pointsAvailable: countPoints(batches.filter(isGood)),
      pointsExpiringSoon: countPoints(batches.filter(isBetween(0, 30))),
      pointsRecentlyExpired: countPoints(batches.filter(isBetween(-30, 0))),
      transactionHistory: listTransactions(data, user.external_id__c),
    };
  }),

  post('user/loyalty/redeem-loyalty-points', { rewardTierId: 'number' }, ({ data, user, body }) => {
    const userId = user.external_id__c;
    const reward = data.loyalty.rewards.find(({ tier }) => tier.id === body.rewardTierId);
    const { tier, cents, washTypeId } = found(reward, EErrorId.LoyaltyBadRequest, 'There is no such reward.');
    takePoints(data, userId, tier.points_required ?? 0);

    data.loyalty.transactions.push({
      id: nextId(data.loyalty.transactions),
      userId,
      created: new Date().toISOString(),
      adjustment_amount: -(tier.points_required ?? 0),
      category: ELoyaltyTransactionCategory.Redeemed,
      credit_amount: cents,
      rewardTier: { redemption_type: tier.redemption_type },
    });
    if (cents) changeWallet(data, userId, cents, { category: EWalletTransactionCategory.LoyaltyRedemption });
    if (washTypeId) {
      const wash = storedWash(nextId(data.storedWashes), userId, washTypeId);
      data.storedWashes.push({ ...wash, source: EStoredWashSource.LoyaltyReward });
    }
  }),
];

/** The points that expire first go first. */
function takePoints(data: SandboxData, userId: string, points: number) {
  const batches = listBatches(data, userId).filter(isGood);
  if (countPoints(batches) < points) {
    throw new Refusal(EErrorId.LoyaltyInsufficientBalance, 'There are too few points.');
  }
  let missing = points;
  for (const batch of batches) {
    const taken = Math.min(batch.points_remaining ?? 0, missing);
    batch.points_remaining = (batch.points_remaining ?? 0) - taken;
    missing -= taken;
  }
}

function listTransactions({ loyalty: { transactions } }: SandboxData, userId: string) {
  return transactions
    .filter(transaction => transaction.userId === userId)
    .sort((one, other) => other.created.localeCompare(one.created));
}

const listBatches = (data: SandboxData, userId: string) =>
  listTransactions(data, userId)
    .filter(({ points_remaining }) => points_remaining)
    .sort((one, other) => (one.expiration_date ?? '9').localeCompare(other.expiration_date ?? '9'));

const isGood = ({ expiration_date }: SandboxPoints) => !expiration_date || expiration_date > inDays(0);

const countPoints = (batches: SandboxPoints[]) =>
  batches.reduce((points, { points_remaining }) => points + (points_remaining ?? 0), 0);
