import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { sandbox } from '@test/sandbox';
import { EProductCategory, type Invoice } from '@/common';
import { describeReceipt, type ReceiptInput } from './describeReceipt';

const INVOICE: Invoice = {
  id: 'in_1',
  status: 'paid',
  lines: { data: [{ description: 'Bright', amount: 123_456, metadata: {} }] },
  subtotal: 123_456,
  total: 123_456,
  amount_due: 123_456,
  customer_name: 'Marcus Ember',
};
const SALE = { companyName: 'Dunbrisk', surchargeLabel: 'Card Surcharge (3.5%)', isGuestMode: false };

/** All rows, as "label: value". */
function write(invoice: Partial<Invoice>, sale: Partial<ReceiptInput> = {}) {
  const { date, summary, items, totals } = describeReceipt({ ...SALE, ...sale, invoice: { ...INVOICE, ...invoice } });
  const rows = [...summary, ...totals].map(([label, value]) => `${label}: ${value}`);
  return [date, ...items.map(({ amount, quantity }) => `${quantity} ${amount}`), ...rows].join('\n');
}

const seconds = (text: string) => new Date(text).getTime() / 1000;
const surcharge = { amount: 350, quantity: 2, metadata: { Type: 'Surcharge' } };

test.each<[string, Partial<Invoice>, Partial<ReceiptInput>, string[]]>([
  ['amounts as people write them', {}, {}, ['Qty 1 $1,234.56', 'Total: $1,234.56']],
  ['the customer', {}, {}, ['To: Marcus Ember', 'From: Dunbrisk', 'Invoice: #in_1']],
  ['a guest, whatever the invoice says', { number: 'A-7' }, { isGuestMode: true }, ['To: Guest Checkout', '#A-7']],
  [
    'when it was paid',
    { created: 1, status_transitions: { paid_at: seconds('2025-01-05T09:05:00') } },
    {},
    ['Jan 5, 2025 at 09:05'],
  ],
  [
    'when it was made, where it was not paid',
    { status: 'open', created: seconds('2025-01-04T12:00:00'), status_transitions: { paid_at: 1 } },
    {},
    ['Jan 4, 2025'],
  ],
  ['the surcharge', { lines: { data: [surcharge] } }, {}, ['Qty 2 $3.50', 'Card Surcharge (3.5%): $3.50']],
  ['a card', {}, { paymentCard: { brand: 'MasterCard', last4: '4242' } }, ['Card: MC ending in 4242']],
  ['a card of no known brand', {}, { paymentCard: { brand: '', last4: '4242' } }, ['Card: Ending in 4242']],
  ['cash', {}, { cashReceivedCents: 2000, changeReceivedCents: 766 }, ['Cash Received: $20.00', 'Change: $7.66']],
  ['a plate', {}, { licensePlateState: 'TX', licensePlateNumber: 'ABC123' }, ['License Plate: TX ABC123']],
])('a receipt names %s', (_, invoice, sale, rows) => {
  const receipt = write(invoice, sale);
  for (const row of rows) expect(receipt).toContain(row);
});

test('what a sale has not, its receipt leaves out', () => {
  const receipt = write({}, { cashReceivedCents: 2000, changeReceivedCents: 0, licensePlateState: 'TX' });
  expect(receipt).not.toMatch(/Memo|Attendant|License Plate|Surcharge|Card|Change/);
});

test.each([
  ['credit', 500, '$9.70'],
  ['debt', -300, '$17.70'],
  ['balance of nothing', 0, undefined],
])("what is due stands below the total where the customer's %s makes it another sum", (_, cents, due) => {
  Object.assign(sandbox.data.billing, { surchargePercent: 0, taxPercent: 5 });
  sandbox.data.walletCents['user-member'] = cents;
  const shine = { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 };
  const invoice = describeInvoice(sandbox.data, createInvoice(sandbox.data, 'user-member', [shine]));
  const { totals } = describeReceipt({ ...SALE, invoice });
  expect(Object.fromEntries(totals)).toMatchObject({ Total: '$14.70', ...(due && { 'Amount Due': due }) });
  expect(totals.some(([label]) => label === 'Amount Due')).toBe(!!due);
});
