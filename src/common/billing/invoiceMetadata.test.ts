import { parseInvoiceMetadata } from './invoiceMetadata';
import type { StripeMetadata } from './StripeMetadata';

test.each<[string, StripeMetadata, StripeMetadata[], object]>([
  [
    'its own',
    { PromotionData: '{"a":1}' },
    [{ PromotionData: '{"a":2}' }],
    { StoredWashSource: null, PromotionData: { a: 1 } },
  ],
  ['a line has it', {}, [{}, { PromotionData: '{"a":2}' }], { StoredWashSource: null, PromotionData: { a: 2 } }],
  ['there is none', { StoredWashSource: 'AddOn' }, [], { StoredWashSource: 'AddOn', PromotionData: null }],
  [
    'it cannot be read',
    { StoredWashSource: 'AddOn', PromotionData: '{' },
    [],
    { StoredWashSource: null, PromotionData: null },
  ],
])('the promotion data of an invoice: %s', (_, metadata, lines, expected) =>
  expect(
    parseInvoiceMetadata({ metadata, lines: { data: lines.map(line => ({ amount: 0, metadata: line })) } }),
  ).toEqual(expected),
);
