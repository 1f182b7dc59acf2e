import { calculateSubscriptionCheckoutSummaryFromInvoice } from './calculateSubscriptionCheckoutSummaryFromInvoice';
import type { Invoice } from './Invoice';

const summarise = (invoice?: Partial<Invoice>, referralDiscountInCents = 0) =>
  calculateSubscriptionCheckoutSummaryFromInvoice({
    invoice: invoice && { subtotal: 0, starting_balance: 0, lines: { data: [] }, ...invoice },
    referralDiscountInCents,
  });

test('discounts, credits, tax and surcharge of an invoice', () => {
  const invoice = {
    subtotal: 2500,
    tax: 150,
    total_discount_amounts: [{ amount: 300 }, {}, { amount: 200 }],
    lines: {
      data: [
        { amount: -200, metadata: {}, proration: true, proration_details: { credited_items: {} } },
        { amount: -100, metadata: {} },
        { amount: 75, metadata: { Type: 'Surcharge', surcharge_percent: '2.5' } },
      ],
    },
  };

  expect(summarise(invoice, 500)).toEqual({
    subtotalWithoutLineItemCredits: 2800,
    subtotalMinusReferralAndCredits: 1500,
    calculatedTotal: 1650,
    appliedBalance: 0,
    preTaxAmount: 1500,
    totalWithDiscounts: 1650,
    promoDiscount: 500,
    referralDiscount: 500,
    lineItemCredits: 300,
    tax: 150,
    surchargeAmountInCents: 75,
    surchargePercent: 2.5,
    isProrated: true,
  });
});

test.each([
  ['a part of the bill', 300, { preTaxAmount: 200, totalWithDiscounts: 240, calculatedTotal: 240 }],
  ['all but some tax', 520, { preTaxAmount: 0, totalWithDiscounts: 20, calculatedTotal: 20 }],
  ['more than the bill', 2000, { preTaxAmount: 0, totalWithDiscounts: 0, calculatedTotal: 0, appliedBalance: 0 }],
])('a discount for a referral takes %s', (_, discount, expected) =>
  expect(summarise({ subtotal: 500, tax: 40, starting_balance: -100, ending_balance: -100 }, discount)).toMatchObject(
    expected,
  ),
);

test.each([
  ['a credit pays no more than the total', { subtotal: 300, starting_balance: -500 }, -300, 0],
  ['a credit pays a part', { subtotal: 300, starting_balance: -500, ending_balance: -400 }, -100, 200],
  ['a debt is added', { subtotal: 300, starting_balance: 200 }, 200, 500],
  ['a credit is left alone where nothing is due', { starting_balance: -500 }, 0, 0],
  ['no invoice yet', undefined, 0, 0],
])('the balance of the account: %s', (_, invoice, appliedBalance, calculatedTotal) =>
  expect(summarise(invoice)).toMatchObject({ appliedBalance, calculatedTotal }),
);

test.each([
  ['nothing was credited', true, undefined, 500, true],
  ['a credit shows among the lines', true, {}, -500, true],
  ['the credit is gone', true, {}, 500, false],
  ['the line covers a whole term', false, undefined, -500, false],
])('an invoice is prorated or not: %s', (_, proration, credited_items, amount, isProrated) =>
  expect(
    summarise({ lines: { data: [{ amount, metadata: {}, proration, proration_details: { credited_items } }] } })
      .isProrated,
  ).toBe(isProrated),
);
