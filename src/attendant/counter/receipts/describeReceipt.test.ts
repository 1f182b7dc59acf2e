import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createGiftCards } from '@sandbox/billing/giftCards';
import { createInvoice, type SandboxInvoice } from '@sandbox/billing/invoices';
import { createPromoCodes } from '@sandbox/billing/promoCodes';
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
const SALE = { companyName: 'Dunbrisk', surchargeLabel: 'Surcharge (3.5%)', walletName: 'Wallet', isGuestMode: false };

/** All rows, as "label: value". */
function write(invoice: Partial<Invoice>, sale: Partial<ReceiptInput> = {}) {
  const { date, summary, items, totals } = describeReceipt({ ...SALE, ...sale, invoice: { ...INVOICE, ...invoice } });
  const rows = [...summary, ...totals].map(([label, value]) => `${label}: ${value}`);
  return [date, ...items.map(({ amount, quantity }) => `${quantity} ${amount}`), ...rows].join('\n');
}

const seconds = (text: string) => new Date(text).getTime() / 1000;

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
  ['how many', { lines: { data: [{ amount: 350, quantity: 2, metadata: {} }] } }, {}, ['Qty 2 $3.50']],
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

test.each<[string, Partial<SandboxInvoice>, number, string[]]>([
  ['nothing else', {}, 0, []],
  ['a tip', { tip: 300 }, 0, []],
  ['a gift card', { giftCards: createGiftCards().slice(0, 1) }, 0, []],
  ['a promo code', { promoCode: createPromoCodes()[0] }, 0, ['Discount']],
  ['a wash from the wash wallet', { storedWash: { id: '7', washTypeId: 2, source: 'Bonus' } }, 0, ['Discount']],
  ["the customer's credit", { tip: 300 }, 500, ['Wallet Balance Applied', 'Amount Due']],
  ["the customer's debt", {}, -300, ['Wallet Balance Applied', 'Amount Due']],
])('a receipt adds up where %s takes part', (_, changes, walletCents, rows) => {
  Object.assign(sandbox.data.billing, { surchargePercent: 3.5, taxPercent: 5 });
  sandbox.data.walletCents['user-member'] = walletCents;
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
    { type: EProductCategory.Merchandise, label: 'Towel', amount: 800 },
  ]);
  const invoice = describeInvoice(sandbox.data, Object.assign(sale, changes));
  const { items, totals } = describeReceipt({ ...SALE, invoice });

  let sum = 0;
  for (const [label, amount] of [...items.map(item => ['', item.amount] as const), ...totals]) {
    const cents = Math.round(Number(amount.replace('$', '')) * 100);
    if (['Subtotal', 'Total', 'Amount Due'].includes(label)) expect([label, cents]).toEqual([label, sum]);
    else sum += cents;
  }
  expect(sum).toBe(invoice.amount_due);
  const always = ['Subtotal', 'Tax', SALE.surchargeLabel, 'Total'];
  expect(totals.flatMap(([label]) => (always.includes(label) ? [] : label))).toEqual(rows);
});
