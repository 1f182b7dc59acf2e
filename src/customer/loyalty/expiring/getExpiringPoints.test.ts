import type { LoyaltyTransaction } from '@/customer/loyalty/LoyaltySummary';
import { getExpiringPoints } from './getExpiringPoints';

test('the first three that have expired are listed, and the first six that will', () => {
  const days = [9, 1, 8, 2, 7, 3, 6, 4, 5, 0, -1, -5, -3, -4];
  const batches = days.map(day => ({
    expiration_date: new Date(2025, 0, 20 + day).toISOString(),
    points_remaining: day + 100,
  }));
  const used = { expiration_date: new Date(2025, 0, 21).toISOString(), points_remaining: 0 };
  const history = [...batches, used, { points_remaining: 5 }] as LoyaltyTransaction[];

  const { recentlyExpiredPoints, expiringSoonPoints } = getExpiringPoints(history, new Date(2025, 0, 20).getTime());
  expect(recentlyExpiredPoints.map(({ points_remaining }) => points_remaining)).toEqual([95, 96, 97]);
  expect(expiringSoonPoints.map(({ points_remaining }) => points_remaining)).toEqual([100, 101, 102, 103, 104, 105]);
});
