import type { LoyaltyTransaction } from '@/customer/loyalty/LoyaltySummary';
import { buildLoyaltyHistory, type LoyaltyHistoryItem } from './buildLoyaltyHistory';
import { describeLoyaltyItem } from './describeLoyaltyItem';

const NOW = new Date(2025, 2, 20).getTime();
const at = (month: number, day: number, hour = 12) => new Date(2025, month - 1, day, hour).toISOString();

const earned = (created: string, more?: Partial<LoyaltyTransaction>): LoyaltyTransaction => ({
  id: created,
  created,
  adjustment_amount: 100,
  category: 'Earned',
  ...more,
});
const list = (transactions: LoyaltyTransaction[]) =>
  buildLoyaltyHistory(transactions, NOW).map(({ title, data }) => [title, ...data.map(({ points }) => points)]);

test('what expires on one day is one row, among the transactions by its date', () => {
  const batches = [
    earned(at(3, 12)),
    earned(at(1, 3), { expiration_date: at(3, 10, 9), points_remaining: 50 }),
    earned(at(1, 2), { expiration_date: at(3, 10, 15), points_remaining: 30 }),
    earned(at(-1, 1), { expiration_date: at(2, 1), points_remaining: 7 }),
    // Used up, or still good.
    earned(at(-1, 1), { expiration_date: at(2, 1), points_remaining: 0 }),
    earned(at(-2, 1), { expiration_date: at(4, 1), points_remaining: 5 }),
  ];
  expect(list(batches)).toEqual([
    ['Mar 2025', 100, -80],
    ['Feb 2025', -7],
    ['Jan 2025', 100, 100],
    ['Nov 2024', 100, 100],
    ['Oct 2024', 100],
  ]);
});

const ITEM: LoyaltyHistoryItem = {
  id: '1',
  date: new Date(NOW),
  category: 'Earned',
  credit: 260,
  points: 1,
  isExpired: false,
  isTypePending: false,
};

test.each<[Partial<LoyaltyHistoryItem>, object]>([
  [{ isExpired: true }, { iconName: 'calendar', label: 'Points expired' }],
  [{ isTypePending: true }, { iconName: 'car-wash', label: 'Pending' }],
  [{ type: 'GIFT_CARD' }, { label: 'Gift card' }],
  [{ type: 'REMOTE_WASH' }, { label: 'Wash purchase' }],
  [{ type: 'DONATION' }, { label: 'Plan payment' }],
  [
    { category: 'Redeemed', redemptionType: 'Credit' },
    { iconName: 'gift', label: '$3 credit redeemed' },
  ],
  [{ category: 'Redeemed' }, { fault: "Loyalty redemption type 'undefined' not handled" }],
  [{ category: 'Birthday' as 'Won' }, { fault: "Loyalty transaction category 'Birthday' not handled" }],
])('%j reads %j', (item, look) => expect(describeLoyaltyItem({ ...ITEM, ...item })).toMatchObject(look));
