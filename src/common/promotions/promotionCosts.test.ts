import { EIntervalType } from '@/common/billing/EIntervalType';
import { EStripeIntervalId } from '@/common/billing/EStripeIntervalId';
import { getPlanPromotionCostData, getWashPromotionCostData } from './promotionCosts';

const NO_LIMIT = { prepaidPromotionDetail: {} };

test.each([
  ['buy 3, get 1 free', 2, 10, { purchase_quantity: 3, promotion_quantity: 1 }, 80, 60, 8],
  ['5 and 1 for 40 dollars', 1, 10, { purchase_quantity: 5, promotion_quantity: 1, amount: 40 }, 60, 40, 6],
  ['buy 2, get 1 half off', 1, 10, { purchase_quantity: 2, promotion_quantity: 1, percent_off: 50 }, 30, 25, 3],
  ['3 at 15 percent off', 2, 9.99, { purchase_quantity: 3, percent_off: 15 }, 59.94, 50.94, 6],
  ['4 at the full price', 3, 10, { purchase_quantity: 4 }, 120, 120, 12],
])('a wash book: %s', (_, quantity, price__c, promotion, originalPrice, discountedPrice, totalWashes) => {
  const cost = getWashPromotionCostData(quantity, { price__c }, { ...promotion, ...NO_LIMIT });
  expect(cost).toEqual({ originalPrice: expect.closeTo(originalPrice, 5), discountedPrice, totalWashes });
});

test.each([
  ['the price of the site', { washTypePrices: [{ price: 8 }], price__c: 10 }, 8],
  ['a site that washes for free', { washTypePrices: [{ price: 0 }], price__c: 10 }, 0],
  ['a site without a price', { washTypePrices: [{}], price__c: 10 }, 10],
  ['no site prices', { washTypePrices: [], price__c: 10 }, 10],
  ['no price at all', {}, undefined],
  ['no wash type', undefined, undefined],
])('a wash is sold at %s', (_, washType, price) =>
  expect(getWashPromotionCostData(1, washType, { purchase_quantity: 1, ...NO_LIMIT })?.originalPrice).toBe(price),
);

test.each([
  [4, 4, true],
  [5, 4, false],
  [5, 0, true],
  ['3', 4, true],
  [0.5, 4, false],
  ['', 4, false],
  ['two', 4, false],
  [undefined, undefined, false],
])('a quantity of %j with a limit of %j is allowed: %s', (quantity, purchase_limit, allowed) => {
  const promotion = { purchase_quantity: 1, prepaidPromotionDetail: { purchase_limit } };
  expect(!!getWashPromotionCostData(quantity, { price__c: 10 }, promotion)).toBe(allowed);
});

describe('a prepaid plan', () => {
  const PROMOTION = {
    ...NO_LIMIT,
    stripe_interval_id: EStripeIntervalId.Month,
    interval_count: 1,
    fixed_price_purchase_amount_in_cents: 1999,
  };
  const PRICE = {
    active: true,
    interval_type: EIntervalType.MONTH,
    interval_count: 1,
    metadata: { PriceGroupId: 7, Tiers: [{ AmountPerUnit: 2499 }] },
  };

  test.each([1, undefined])('is compared with the price of the same term (%s)', interval_count => {
    const plan = { prices: [{ ...PRICE, interval_count: 3 }, PRICE] };
    expect(getPlanPromotionCostData(3, plan, { ...PROMOTION, interval_count }, 7)).toEqual({
      originalPrice: 74.97,
      discountedPrice: 59.97,
      totalWashes: 0,
    });
  });

  test.each([
    ['is not active', { ...PRICE, active: false }, 7],
    ['belongs to other sites', PRICE, 8],
    ['has another term', { ...PRICE, interval_type: EIntervalType.YEAR }, 7],
    ['cannot be found without a price group', PRICE, undefined],
  ])('has no cost where its price %s', (_, price, priceGroupId) =>
    expect(getPlanPromotionCostData(1, { prices: [price] }, PROMOTION, priceGroupId)).toBeUndefined(),
  );
});
