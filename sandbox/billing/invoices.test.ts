import { createData } from '@sandbox/data/createData';
import { EProductCategory, type Invoice } from '@/common';
import { describeInvoice } from './describeInvoice';
import { createInvoice, finalizeInvoice, payInvoice, type SandboxInvoice } from './invoices';

const CARD = { card: { brand: 'visa', last4: '4242' } };

let data: ReturnType<typeof createData>;

beforeEach(() => {
  data = createData();
  data.billing = { taxPercent: 5, surchargePercent: 2 };
});

function start(userId = 'user-member', changes: Partial<SandboxInvoice> = {}) {
  const invoice = createInvoice(data, userId, [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
    { type: EProductCategory.AddOn, label: 'Tire shine', amount: 600, id: 31 },
  ]);
  return Object.assign(invoice, changes);
}

const describe = (invoice: SandboxInvoice) => describeInvoice(data, invoice);

const amounts = ({ subtotal, tax, total, amount_due }: Invoice) => ({ subtotal, tax, total, amount_due });

test.each([
  // A surcharge of 40 and a tax of 100 come to the 2000.
  ['nothing else', () => start(), { subtotal: 2040, tax: 100, total: 2140, amount_due: 2140 }],
  [
    'half off and a tip, which is neither taxed nor discounted',
    () => start('user-member', { promoCode: data.promoCodes[1], tip: 300 }),
    { subtotal: 2320, tax: 50, total: 1370, amount_due: 1370 },
  ],
  [
    'a stored wash for the wash',
    () => start('user-member', { storedWash: { id: '7', washTypeId: 2, source: 'PrepaidWash' } }),
    { subtotal: 2012, tax: 30, total: 642, amount_due: 642 },
  ],
  [
    'two gift cards, the second for the rest',
    () => start('user-member', { giftCards: [1, 0].map(index => data.giftCards[index] as never) }),
    { subtotal: -100, tax: 100, total: 0, amount_due: 0 },
  ],
  [
    "a part from the customer's wallet",
    () => start('user-family'),
    { subtotal: 2040, tax: 100, total: 2140, amount_due: 890 },
  ],
  [
    'a wallet that is left alone',
    () => start('user-family', { usesWallet: false }),
    { subtotal: 2040, tax: 100, total: 2140, amount_due: 2140 },
  ],
])('a wash for $20.00 with %s', (_, create, expected) => expect(amounts(describe(create()))).toEqual(expected));

test('an invoice is paid once, and every attempt is kept', () => {
  const invoice = start('user-family', { giftCards: data.giftCards.slice(1, 2) });
  expect(() => payInvoice(data, invoice, CARD)).toThrow('is draft');
  finalizeInvoice(data, invoice);
  expect(() => finalizeInvoice(data, invoice)).toThrow('is open');
  expect(() => payInvoice(data, invoice, { ...CARD, declined: true })).toThrow('declined');
  payInvoice(data, invoice, CARD);
  expect(() => payInvoice(data, invoice, 'cash')).toThrow('is paid');

  expect(data.charges.map(({ amount, refusal }) => [amount, !refusal])).toEqual([
    [590, false],
    [590, false],
    [590, true],
    [590, false],
  ]);
  expect(describe(invoice)).toMatchObject({ status: 'paid', amount_due: 590, amount_paid: 590 });
  expect([data.walletCents['user-family'], data.giftCards[1]?.balanceInCents]).toEqual([0, 0]);
});

test('what credits cover is paid without a charge', () => {
  data.walletCents['user-family'] = 5000;
  const invoice = start('user-family');
  finalizeInvoice(data, invoice);
  expect([invoice.status, data.charges, data.walletCents['user-family']]).toEqual(['paid', [], 2860]);
});
