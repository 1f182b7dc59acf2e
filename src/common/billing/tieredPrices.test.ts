import { calculateTieredAmount, findPriceAtQuantity } from './tieredPrices';

const OPEN = [{ AmountPerUnit: 2000 }];
const TIERS = [
  { AmountPerUnit: 2000, UpToQuantity: 1 },
  { AmountPerUnit: 1500, UpToQuantity: 3 },
  { AmountPerUnit: 1000, UpToQuantity: null },
];

test.each([
  ['an open tier', OPEN, 3, 6000, 2000],
  ['nothing', TIERS, 0, 0, 2000],
  ['the first tier', TIERS, 1, 2000, 2000],
  ['a tier used in part', TIERS, 2, 3500, 1500],
  ['a tier used to its end', TIERS, 3, 5000, 1500],
  ['every tier', TIERS, 5, 7000, 1000],
  ['more than the tiers reach', TIERS.slice(0, 2), 5, 5000, 2000],
  ['no tiers', undefined, 2, 0, 0],
])('%s', (_, Tiers, quantity, total, unitAmount) => {
  const price = { metadata: { Tiers } };
  expect(calculateTieredAmount(price, quantity)).toBe(total);
  expect(findPriceAtQuantity(price, quantity)).toBe(unitAmount);
});
