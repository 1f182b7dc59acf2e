import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, type SandboxInvoice } from '@sandbox/billing/invoices';
import { createData } from '@sandbox/data/createData';
import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { EProductCategory, getGiftCardDataFromMetadata, type Invoice } from '@/common';
import { findAllGiftCardLineItems } from '@/features/checkout/invoices/invoiceLines';
import { expectRowsToAddUp, readRows } from '@/features/checkout/price-rows/rowsForTests';
import { DEFAULT_STORED_WASH_STATE, StoredWashStateProvider } from './StoredWashStateProvider';
import { TotalCard, TotalCardOld } from './TotalCard';

const { WashType, Tip, Surcharge, GiftCard } = EProductCategory;

function renderTotal(invoice: Invoice, discounts?: number, storedWash = DEFAULT_STORED_WASH_STATE) {
  const giftCards = findAllGiftCardLineItems(invoice).map(({ amount, metadata }) => ({
    amount: Math.abs(amount),
    giftCardData: getGiftCardDataFromMetadata(metadata),
  }));
  return renderWithTheme(
    <StoredWashStateProvider initial={storedWash} set={() => {}}>
      <TotalCardOld invoice={invoice} discounts={discounts} appliedGiftCardStates={giftCards} />
    </StoredWashStateProvider>,
  );
}

const INVOICE: Invoice = {
  id: 'in_1',
  status: 'draft',
  lines: {
    data: [
      { amount: 900, metadata: { Type: WashType } },
      { amount: 300, metadata: { Type: Tip } },
      { amount: 30, metadata: { Type: Surcharge, surcharge_percent: '3' } },
      {
        amount: -500,
        metadata: { Type: GiftCard, GIFT_CARD_ID: '7', GIFT_CARD_TYPE: '1', GIFT_CARD_CODE: 'GIFT' },
      },
    ],
  },
  subtotal: 730,
  subtotal_excluding_tax: 730,
  total_discount_amounts: [{ amount: 200, discount: { invoice: 'in_1' } }],
  total_excluding_tax: 530,
  tax: 60,
  total: 590,
  starting_balance: 0,
  amount_due: 590,
};

test('a total names everything between the price and what is due', () => {
  renderTotal(INVOICE, 100);
  expect(readRows()).toEqual([
    ['Subtotal', 1000],
    ['Mobile App Discount', -100],
    ['Promo Discount', -200],
    ['Credit Card Surcharge (3%)', 30],
    ['Tip', 300],
    ['Pre-Tax Amount', 1030],
    ['Taxes', 60],
    ['Total', 1090],
    ['Gift Card (GIFT)', -500],
    ['Amount Due', 590],
  ]);
});

test('what costs more than its regular price has no discount, and its own price above', () => {
  renderTotal(INVOICE, -100);
  expect(readRows().slice(0, 2)).toEqual([
    ['Subtotal', 900],
    ['Promo Discount', -200],
  ]);
});

test.each<[string, Partial<Invoice>, [string, number][]]>([
  [
    'credit for more than there is to pay',
    { starting_balance: -800, amount_due: 0 },
    [['Gift Card Balance Applied', -590]],
  ],
  ['a debt', { starting_balance: 200, amount_due: 790 }, [['Gift Card Balance Applied', 200]]],
  ['credit that is left alone', { starting_balance: -800, ending_balance: -800 }, []],
])('%s', (_, wallet, row) => {
  renderTotal({ ...INVOICE, ...wallet });
  expect(readRows().filter(([name]) => name.endsWith('Balance Applied'))).toEqual(row);
});

describe('whatever is put on an invoice, its rows add up', () => {
  const data = createData();
  const combinations = everyCombination({
    promoCode: [null, data.promoCodes[0] ?? null, data.promoCodes[2] ?? null],
    storedWash: [null, { id: '7', washTypeId: 2, source: 'PrepaidWash' }],
    giftCards: [[], data.giftCards.slice(0, 2)],
    tip: [0, 300],
  });

  test.each([
    ['no tax, no surcharge', 0, 0, 0],
    ['tax, surcharge and some money in the wallet', 8.25, 3.5, 450],
    ['tax and a debt', 8.25, 0, -450],
  ])('%s', (_, taxPercent, surchargePercent, walletCents) => {
    data.billing = { taxPercent, surchargePercent };
    data.walletCents = { member: walletCents };

    for (const adjustments of combinations) {
      const items = [
        { type: WashType, label: 'Shine', amount: 1400, id: 2 },
        { type: EProductCategory.AddOn, label: 'Tire shine', amount: 599, id: 31 },
      ];
      const invoice = describeInvoice(data, Object.assign(createInvoice(data, 'member', items), adjustments));
      const { unmount } = renderTotal(invoice, 150);

      expectRowsToAddUp();
      expect(readRows().at(-1)).toEqual(['Amount Due', invoice.amount_due]);
      unmount();
    }
  });
});

function everyCombination(choices: { [Key in keyof SandboxInvoice]?: SandboxInvoice[Key][] }) {
  return Object.entries(choices).reduce<Partial<SandboxInvoice>[]>(
    (combinations, [key, values]) => combinations.flatMap(made => values.map(value => ({ ...made, [key]: value }))),
    [{}],
  );
}

test('a single discounted item counts at its price before the discount', () => {
  const discount_amounts = [{ amount: 250 }];
  renderTotal({
    ...INVOICE,
    lines: { data: [{ amount: 1000, metadata: { Type: WashType }, discount_amounts }] },
    total_discount_amounts: [{ amount: 250 }],
    subtotal_excluding_tax: 750,
    total_excluding_tax: 750,
    tax: 0,
    total: 750,
    amount_due: 750,
  });
  expect(readRows()).toEqual([
    ['Subtotal', 1000],
    ['Promo Discount', -250],
    ['Total', 750],
    ['Amount Due', 750],
  ]);
});

test('a prepaid wash goes by the name of its wash', () => {
  renderTotal(INVOICE, 0, { storedWashApplied: true, storedWashAvailable: true, washTypeName: 'Shine' });
  expect(screen.getByText('Prepaid Wash - Shine')).toBeOnTheScreen();
});

test('while the invoice changes, no amount of before is shown', () => {
  renderWithTheme(
    <StoredWashStateProvider initial={DEFAULT_STORED_WASH_STATE} set={() => {}}>
      <TotalCard loading invoice={INVOICE} />
    </StoredWashStateProvider>,
  );
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(screen.queryByText(/\$/)).toBeNull();
});
