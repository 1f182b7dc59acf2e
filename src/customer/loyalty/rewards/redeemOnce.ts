import { ELoyaltyTransactionCategory } from '@/common';
import { askAfterFailure, ConnectionError } from '@/core';
import type { LoyaltyRewardTier } from '@/customer/loyalty/LoyaltyRewardTier';
import type { LoyaltyTransaction } from '@/customer/loyalty/LoyaltySummary';

interface Redemption {
  /** Whose points go for which reward. */
  place: string;
  /** What the reward costs. */
  points: number;
  type: LoyaltyRewardTier['redemption_type'];
  redeem: () => Promise<unknown>;
  /** The customer's transactions as the server knows them now. */
  loadHistory: () => Promise<LoyaltyTransaction[]>;
}

/** Attempts on their way. Whoever leaves the screen and comes back joins their own. */
const running = new Map<string, Promise<void>>();

/** What the history held before an attempt that may have succeeded, though the answer never came. */
const uncertain = new Map<string, Set<LoyaltyTransaction['id']>>();

/** Exchanges points for a reward. Where an attempt's end is unknown, the history tells it before more points are spent. */
export function redeemOnce(redemption: Redemption): Promise<void> {
  const { place } = redemption;
  const present = running.get(place) ?? attempt(redemption).finally(() => running.delete(place));
  running.set(place, present);
  return present;
}

async function attempt(redemption: Redemption) {
  const { place, redeem, loadHistory } = redemption;
  const history = await loadHistory();
  const before = uncertain.get(place) ?? new Set(history.map(({ id }) => id));
  const findOwn = (entries: LoyaltyTransaction[]) =>
    entries.find(entry => !before.has(entry.id) && isRedemption(entry, redemption));

  if (!findOwn(history)) {
    uncertain.set(place, before);
    try {
      await redeem();
    } catch (error) {
      const isDoneNow = await askAfterFailure(error, async () => !!findOwn(await loadHistory()));
      if (!isDoneNow && !(error instanceof ConnectionError)) uncertain.delete(place);
      if (!isDoneNow) throw error;
    }
  }
  uncertain.delete(place);

  // Another reward of the same price may still be uncertain. This redemption isn't that one's.
  if (uncertain.size) {
    const own = findOwn(await loadHistory().catch(() => history));
    for (const known of uncertain.values()) if (own) known.add(own.id);
  }
}

function isRedemption({ category, adjustment_amount, rewardTier }: LoyaltyTransaction, { points, type }: Redemption) {
  const isOfType = !rewardTier || rewardTier.redemption_type === type;
  return category === ELoyaltyTransactionCategory.Redeemed && adjustment_amount === -points && isOfType;
}
