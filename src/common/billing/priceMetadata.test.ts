import { getStripePaymentTermLabel, parseStripePriceMetadata } from './priceMetadata';

test.each([
  ['the JSON text of a record', '{"PriceGroupId":3}', { PriceGroupId: 3 }],
  ['a record', { PriceGroupId: 3 }, { PriceGroupId: 3 }],
  ['a text that is no JSON', '{Tiers', undefined],
  ['the JSON text of no record', '5', undefined],
  ['an empty text', '', undefined],
  ['null', null, undefined],
  ['a number', 5, undefined],
])('price metadata that arrives as %s', (_, metadata, expected) =>
  expect(parseStripePriceMetadata(metadata)).toEqual(expected),
);

test.each([
  ['  for life ', 'for life'],
  ['   ', 'per month'],
  [undefined, 'per month'],
])('a term label of "%s" is shown as "%s"', (PaymentTermLabelOverride, shown) =>
  expect(getStripePaymentTermLabel({ PaymentTermLabelOverride }, 'per month')).toBe(shown),
);
