import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { calculateSubscriptionCheckoutSummaryFromInvoice, type Invoice } from '@/common';
import { expectRowsToAddUp, readRows } from '@/features/checkout/price-rows/rowsForTests';
import { TotalSection } from '@/features/checkout/totals/totalSections';
import {
  ExistingSubAmountDueSection,
  NewSubAmountDueSection,
  SubscriptionSubtotalSection,
} from './subscriptionSections';

const APRIL = new Date(2024, 3, 1);

const INVOICE: Invoice = {
  id: 'in_1',
  status: 'draft',
  lines: { data: [{ amount: 3000, metadata: {}, period: { end: APRIL.getTime() / 1000 } }] },
  subscription_proration_date: new Date(2024, 2, 7).getTime() / 1000,
  subtotal: 3000,
  total: 3000,
  amount_due: 3000,
};

const UNUSED_TIME = { amount: -1200, metadata: {} };

test.each<[string, Partial<Invoice>, number, string[]]>([
  ['nothing else', {}, 0, []],
  [
    'a promotion, a referral and tax',
    { total_discount_amounts: [{ amount: 500 }], tax: 165 },
    500,
    ['Promo Discount', 'Referral Code', 'Pre-Tax Amount', 'Taxes'],
  ],
  [
    'credit for unused time and money in the wallet',
    { lines: { data: [...INVOICE.lines.data, UNUSED_TIME] }, subtotal: 1800, tax: 99, starting_balance: -5000 },
    0,
    ['Prorated credit for unused time', 'Pre-Tax Amount', 'Taxes', 'Gift Card Balance Applied'],
  ],
  ['a debt', { starting_balance: 700 }, 0, ['Gift Card Balance Applied']],
])('the rows of a membership with %s add up', (_, changes, referralDiscountInCents, names) => {
  const invoice = { ...INVOICE, ...changes };
  const summary = calculateSubscriptionCheckoutSummaryFromInvoice({ invoice, referralDiscountInCents });
  renderWithTheme(
    <>
      <SubscriptionSubtotalSection calculateCheckoutSummary={summary} invoice={invoice} />
      <TotalSection tax={summary.tax} total={summary.totalWithDiscounts} />
      <NewSubAmountDueSection {...summary} amountDue={summary.calculatedTotal} />
    </>,
  );
  expectRowsToAddUp();
  const always = ['Subtotal', 'Total', 'Amount Due'];
  expect(readRows().flatMap(([name]) => (always.includes(name) ? [] : name))).toEqual(names);
});

test.each([
  ['a part of a period', true, false, 'Prorated for (3/7 - 4/1)'],
  ['a part of a period at a fixed price', true, true, 'With applied coupon'],
])('the subtotal says that it is for %s', (_, isProrated, isFixedCouponApplied, label) => {
  const summary = calculateSubscriptionCheckoutSummaryFromInvoice({ invoice: INVOICE, referralDiscountInCents: 0 });
  renderWithTheme(
    <SubscriptionSubtotalSection
      calculateCheckoutSummary={summary}
      invoice={INVOICE}
      isProrated={isProrated}
      isFixedCouponApplied={isFixedCouponApplied}
    />,
  );
  expect(screen.getByText(label)).toBeOnTheScreen();
});

const LATER = { appliedBalance: 0, calculatedTotal: 3000, amountDue: 0 };
const PERIOD = { currentPeriodEnd: '4/1/2024' };

test.each<[string, () => ReactElement, [string, number][]]>([
  [
    'a new plan from April',
    () => <NewSubAmountDueSection {...LATER} billingCycleAnchor={APRIL.getTime()} />,
    [['Due on 4/1/2024', 3000]],
  ],
  [
    'a smaller plan from April',
    () => <ExistingSubAmountDueSection {...LATER} {...PERIOD} isDowngrade />,
    [['Due on 4/1/2024', 3000]],
  ],
  ['a larger plan from now', () => <ExistingSubAmountDueSection {...LATER} {...PERIOD} />, []],
])('%s', (_, renderSection, later) => {
  renderWithTheme(renderSection());
  expect(readRows()).toEqual([...later, ['Amount Due', 0]]);
});
