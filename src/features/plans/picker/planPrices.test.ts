import { renderHook } from '@testing-library/react-native';
import { EIntervalType, EPlanSignUpPriceToDisplay, type PriceMetadata } from '@/common';
import type { Product, ProductPrice } from '@/features/products/Product';
import { calculateUpsellProducts } from './calculateUpsellProducts';
import { getHeadlinePrice } from './getHeadlinePrice';
import { getTermLabel } from './getTermLabel';
import { usePriceCards } from './usePriceCards';

const { DAY, WEEK, MONTH, YEAR, NONE } = EIntervalType;
const { LowestPriceAvailablePerShortestTerm, ShortestTermPrice } = EPlanSignUpPriceToDisplay;

let nextId = 1;
function price(amount: number, interval_type: EIntervalType, interval_count = 1, more: Partial<ProductPrice> = {}) {
  const metadata: PriceMetadata = { Tiers: [{ AmountPerUnit: amount }] };
  return { id: nextId++, amount, interval_type, interval_count, metadata, ...more } as ProductPrice;
}

test.each([
  [DAY, 1, '/day'],
  [DAY, 10, '/per 10 days'],
  [WEEK, 1, '/week'],
  [WEEK, 2, '/per 2 weeks'],
  [MONTH, 1, '/mo'],
  [MONTH, 2, '/per 2 mo'],
  [MONTH, 3, '/quarter'],
  [MONTH, 6, '/6 mo'],
  [MONTH, 12, '/yr'],
  [YEAR, 1, '/1 yr'],
  [YEAR, 2, '/2 yrs'],
  [NONE, 1, 'Unknown'],
])('a price of every %s x %d is one of "%s"', (type, count, label) => expect(getTermLabel(type, count)).toBe(label));

test.each([
  ['nothing to pay', [], ['', '0.00', ''], ['', '0.00', '']],
  ['a single price', [price(2999, MONTH)], ['', '29.99', '/mo'], ['', '29.99', '/mo']],
  [
    'a longer term that costs more',
    [price(30000, MONTH, 12), price(3000, MONTH)],
    ['as low as', '30.00', '/mo'],
    ['', '30.00', '/mo'],
  ],
  [
    'a longer term that costs less',
    [price(1500, WEEK), price(1000, MONTH)],
    ['as low as', '10.00', '/mo'],
    ['', '15.00', '/week'],
  ],
  ['equal prices', [price(1000, YEAR), price(1000, MONTH)], ['as low as', '10.00', '/1 yr'], ['', '10.00', '/mo']],
])('the headline of a plan with %s', (_, prices, lowest, shortest) => {
  const read = (mode?: EPlanSignUpPriceToDisplay) => {
    const { isFromPrice, price: amount, termLabel } = getHeadlinePrice(prices, mode);
    return [isFromPrice ? 'as low as' : '', amount, termLabel];
  };
  expect(read()).toEqual(lowest);
  expect(read(LowestPriceAvailablePerShortestTerm)).toEqual(lowest);
  expect(read(ShortestTermPrice)).toEqual(shortest);
});

test('the ways to pay: what renews itself first, and what each saves by month against the dearest', () => {
  const yearAhead = price(24000, YEAR, 1, { prepaid_price_in_cents: 24000 });
  const monthly = price(3000, MONTH);
  const quarterly = price(8100, MONTH, 3);
  const yearly = price(30000, YEAR);
  const inOwnWords = price(1500, WEEK, 2, { metadata: { Tiers: [], PaymentTermLabelOverride: ' Ask us ' } });
  const unknown = price(1, 'DECADE' as EIntervalType);
  const prices = [yearAhead, monthly, quarterly, yearly, inOwnWords, unknown];

  // The second vehicle pays less, and the savings are those of the first.
  const forVehicle = prices.map(each => ({ ...each, amount: each.amount / 2 }));
  const { result } = renderHook(() => usePriceCards(forVehicle, quarterly.id, { prices } as Product));
  expect(
    result.current?.map(({ interval, amount, savings, isSelected, isPrepaidSubscription }) => [
      interval,
      amount,
      savings,
      isSelected,
      isPrepaidSubscription,
    ]),
  ).toEqual([
    ['Monthly', 1500, 0, false, false],
    ['Quarterly', 4050, 10, true, false],
    ['Annually', 15000, 17, false, false],
    ['Ask us', undefined, undefined, false, false],
    ['Annually', 24000, undefined, false, true],
  ]);
});

test('a plan without prices of its own saves nothing', () => {
  const free = [price(0, MONTH), price(0, YEAR)];
  const { result } = renderHook(() => usePriceCards(free, null, { prices: free } as Product));
  expect(result.current?.map(({ savings }) => savings)).toEqual([0, 0]);
});

test('what is sold on top of a plan comes in the order of the menu', () => {
  const [one, two, three] = [1, 2, 3].map(id => ({ id, upsellPlanMappings: [] }) as unknown as Product);
  const base = { upsellPlanMappings: [3, 9, 1].map(upsell_plan_id => ({ upsell_plan_id })) } as Product;
  expect(calculateUpsellProducts([one, two, three] as Product[], base)).toEqual([one, three]);
  expect(calculateUpsellProducts([one] as Product[], null)).toEqual([]);
  expect(calculateUpsellProducts(undefined, base)).toBeUndefined();
});
