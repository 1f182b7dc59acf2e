import { toDate } from '@/common';
import type { LoyaltyTransaction } from '@/customer/loyalty/LoyaltySummary';

export interface ExpiringBatch {
  id: LoyaltyTransaction['id'];
  expiration_date: string;
  points_remaining: number;
}

/** Batches of points with something left in them: those that have expired and those that will, the earliest first. */
export function getExpiringPoints(history: LoyaltyTransaction[], now = Date.now()) {
  const getTime = ({ expiration_date }: ExpiringBatch) => toDate(expiration_date).getTime();
  const batches = history.filter(isExpiringBatch).sort((one, other) => getTime(one) - getTime(other));
  return {
    recentlyExpiredPoints: batches.filter(batch => getTime(batch) < now).slice(0, 3),
    expiringSoonPoints: batches.filter(batch => getTime(batch) >= now).slice(0, 6),
  };
}

export function isExpiringBatch(transaction: LoyaltyTransaction): transaction is LoyaltyTransaction & ExpiringBatch {
  return Boolean(transaction.expiration_date && transaction.points_remaining);
}
