import type { ELoyaltyRedemptionType, ETransactionTypeKey } from '@/common';
import { toDate, toShortMonthYear } from '@/common';
import { isExpiringBatch } from '@/customer/loyalty/expiring/getExpiringPoints';
import type { LoyaltyTransaction } from '@/customer/loyalty/LoyaltySummary';

/** A row of the history: points that came, went, or expired. */
export interface LoyaltyHistoryItem {
  id: string;
  date: Date;
  category: LoyaltyTransaction['category'];
  /** What the points were exchanged for, in cents. */
  credit: number;
  points: number;
  isExpired: boolean;
  isTypePending: boolean;
  type?: `${ETransactionTypeKey}` | null;
  redemptionType?: `${ELoyaltyRedemptionType}`;
}

export interface LoyaltyHistoryMonth {
  /** "Mar 2025". */
  title: string;
  data: LoyaltyHistoryItem[];
}

/** The months, the latest first. What has expired is worked out from the batches: the server has no transactions for it. */
export function buildLoyaltyHistory(transactions: LoyaltyTransaction[], now = Date.now()): LoyaltyHistoryMonth[] {
  const expired = transactions
    .filter(isExpiringBatch)
    .map(batch => ({
      ...toItem(batch),
      id: `${batch.id} expired`,
      date: toDate(batch.expiration_date),
      points: -batch.points_remaining,
      isExpired: true,
    }))
    .filter(({ date }) => date.getTime() < now)
    .sort((one, other) => other.date.getTime() - one.date.getTime())
    .reduce(mergeDay, []);

  const months: LoyaltyHistoryMonth[] = [];
  for (const item of interleave(transactions.map(toItem), expired)) {
    const title = toShortMonthYear(item.date);
    const latest = months.at(-1);
    if (latest?.title === title) latest.data.push(item);
    else months.push({ title, data: [item] });
  }
  return months;
}

function toItem(transaction: LoyaltyTransaction): LoyaltyHistoryItem {
  const { id, created, category, credit_amount, adjustment_amount, invoice, rewardTier } = transaction;
  return {
    id: String(id),
    date: toDate(created),
    category,
    credit: credit_amount ?? 0,
    points: adjustment_amount,
    isExpired: false,
    isTypePending: !invoice,
    type: invoice?.invoice_type,
    redemptionType: rewardTier?.redemption_type,
  };
}

/** All that expires on one day is one row. */
function mergeDay(days: LoyaltyHistoryItem[], item: LoyaltyHistoryItem) {
  const latest = days.at(-1);
  if (latest?.date.toDateString() !== item.date.toDateString()) return [...days, item];
  return [...days.slice(0, -1), { ...item, points: latest.points + item.points }];
}

/** Each day's expired points stand before the first transaction that isn't later. */
function interleave(transactions: LoyaltyHistoryItem[], expired: LoyaltyHistoryItem[]) {
  const waiting = [...expired];
  return transactions.flatMap(transaction => {
    const next = waiting.findIndex(({ date }) => date <= transaction.date);
    return [...waiting.splice(0, next < 0 ? waiting.length : next), transaction];
  });
}
