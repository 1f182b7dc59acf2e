import { EDiscountStyle, getDiscoutnRowText } from './getDiscoutnRowText';

const FULL_PRICE = { text: '$10.00 ', style: EDiscountStyle.Strikethrough };

test.each([
  [
    'washes that come free',
    { purchase_quantity: 3, promotion_quantity: 1 },
    [2, 60, 8],
    [{ text: '6 washes x $10.00 plus 2 washes free' }],
  ],
  [
    'a fixed price',
    { purchase_quantity: 5, promotion_quantity: 1, amount: 40 },
    [1, 40, 6],
    [{ text: '5 washes x ' }, FULL_PRICE, { text: '$6.67' }],
  ],
  [
    'every wash at a discount',
    { purchase_quantity: 3, percent_off: 15 },
    [1, 25.5, 3],
    [{ text: '3 washes x ' }, FULL_PRICE, { text: '$8.50' }],
  ],
  [
    'further washes at a discount',
    { purchase_quantity: 3, promotion_quantity: 1, percent_off: 50 },
    [1, 35, 4],
    [{ text: '3 washes x $10.00 plus 1 wash x ' }, FULL_PRICE, { text: '$ 5.00 ' }],
  ],
] as const)('the line that explains %s', (_, promotion, [quantity, discountedPrice, totalWashes], runs) =>
  expect(getDiscoutnRowText({ promotion, washType: { price__c: 10 }, quantity, discountedPrice, totalWashes })).toEqual(
    runs,
  ),
);
