import { findLimitingRedemption, isRedeemed } from './redemptions';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 31, 12) }));
afterEach(() => jest.useRealTimers());

/** The 31st of March less a month is the 3rd: February ends before. */
test.each<[frequency: string | null, redeemed: Date, isRedeemed: boolean, isLimited: boolean]>([
  ['Once', new Date(2020, 0, 1), true, true],
  ['Monthly', new Date(2026, 2, 3, 12, 1), true, true],
  ['Monthly', new Date(2026, 2, 3, 12), false, false],
  ['Quarterly', new Date(2026, 0, 1), true, true],
  ['Quarterly', new Date(2025, 11, 31), false, false],
  ['Annually', new Date(2025, 3, 1), true, true],
  ['Annually', new Date(2025, 2, 31), false, false],
  ['Unlimited', new Date(2020, 0, 1), true, false],
  [null, new Date(2020, 0, 1), true, false],
])('a deal for %s, redeemed on %s', (deal_redemption_frequency__c, redeemed, expected, isLimited) => {
  const use = { redeemed_on__c: redeemed.toISOString() };
  const deal = { id: '1', name: '', deal_redemption_frequency__c, userDeals: [{ redeemed_on__c: null }, use] };
  expect(isRedeemed(deal)).toBe(expected);
  expect(findLimitingRedemption(deal)).toEqual(isLimited ? use : undefined);
});
