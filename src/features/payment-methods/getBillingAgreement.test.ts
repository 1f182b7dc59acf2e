import { renderHook } from '@testing-library/react-native';
import type { Invoice } from '@/common';
import type { ProductPrice } from '@/features/products/Product';
import { getBillingAgreement } from './getBillingAgreement';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';
import { useGetPaymentDetailsForRecurringPayments } from './useGetPaymentDetailsForRecurringPayments';

const MONTHLY: RecurringPaymentDetails = {
  amountDue: 2499,
  intervalType: 'MONTH',
  intervalCount: 1,
  preTaxAmount: 2999,
};

const during = (duration: 'once' | 'repeating' | 'forever', duration_in_months?: number) => ({
  discount: { coupon: { duration, duration_in_months } },
});

test.each<[string, Partial<RecurringPaymentDetails>, string]>([
  [
    'credits of the customer',
    { accountCredits: 500 },
    'Due to credits on your account you will be charged $24.99 today. Going forward, your subscription will automatically renew at $29.99 every month until you cancel.',
  ],
  [
    'credits for a payment that lies ahead',
    { accountCredits: 500, effectiveDate: 1_800_000_000 },
    'Your subscription will automatically renew every month until you cancel.',
  ],
  [
    'nothing special',
    { intervalType: 'WEEK', intervalCount: 2 },
    'Your subscription will automatically renew every 2 weeks until you cancel.',
  ],
  [
    'a discount for good',
    { ...during('forever'), accountCredits: 500 },
    'Your subscription will automatically renew every month until you cancel.',
  ],
  [
    'a discount for some months',
    during('repeating', 3),
    'You will be billed a promotional price of $24.99 for the first 3 months. After that, your subscription will automatically renew at $29.99 plus tax every month until you cancel.',
  ],
  [
    'a discount for some months of a plan that runs',
    { ...during('repeating', 3), effectiveDate: 1_800_000_000 },
    'You will be billed a promotional price of $24.99 for the promotional period. After that, your subscription will automatically renew at $29.99 plus tax every month until you cancel.',
  ],
  [
    'a discount and credits',
    { ...during('once'), accountCredits: 500 },
    'You will be billed a promotional price of $29.99 for the first month minus your account credits of $5.00. After that, your subscription will automatically renew at the $29.99 plus tax every month until you cancel.',
  ],
  [
    'a discount of unknown length',
    { discount: { coupon: null } },
    'You will be billed a promotional price of $24.99 for the promotional period. After that, your subscription will automatically renew at $29.99 plus tax every month until you cancel.',
  ],
])('what a customer agrees to with %s', (_, details, agreement) => {
  expect(getBillingAgreement({ ...MONTHLY, ...details })).toBe(agreement);
});

test.each<[number, RecurringPaymentDetails['intervalType'], number, string]>([
  [1, 'MONTH', 1, 'for the first month'],
  [4, 'MONTH', 3, 'for the first 6 months'],
  [3, 'YEAR', 1, 'for the first year'],
  [12, 'YEAR', 1, 'for the first year'],
  [18, 'YEAR', 1, 'for the first 2 years'],
  [6, 'WEEK', 4, 'for the first 6 months'],
])('a discount of %d months on a price every %s x %d lasts %s', (months, intervalType, intervalCount, period) => {
  const details = { ...MONTHLY, ...during('repeating', months), intervalType, intervalCount };
  expect(getBillingAgreement(details)).toContain(`promotional price of $24.99 ${period}. After that`);
});

test.each([
  ['is larger than the bill', -5000, 0, 2953],
  ['pays a part of it', -1000, 1953, 1000],
  ['is a debt', 700, 3653, undefined],
])('a wallet that %s changes this bill, and no renewal', (_, starting_balance, amount_due, accountCredits) => {
  const details = getDetails({ ...INVOICE, starting_balance, amount_due });
  expect(details).toMatchObject({ amountDue: 2953 - (accountCredits ?? 0), preTaxAmount: 2799, accountCredits });
});

const NEXT_MONTH = 1_800_000_000;

test.each<[string, Invoice['discount'], number]>([
  ['no code', null, 2799],
  ['a code for the first payment', { coupon: { duration: 'once', percent_off: 50 } }, 2799],
  ['half off for some months', { coupon: { duration: 'repeating', duration_in_months: 3, percent_off: 50 } }, 2799],
  ['an amount off for good', { coupon: { duration: 'forever', amount_off: 500 } }, 2299],
])('whoever pays the rest of a month first, with %s, agrees to what a whole one costs', (_, discount, amountDue) => {
  const line = { amount: 900, metadata: {}, proration: true, period: { end: NEXT_MONTH } };
  const details = getDetails({ ...INVOICE, lines: { data: [line] }, amount_due: 950, discount });
  expect(details).toMatchObject({ amountDue, preTaxAmount: 2799, effectiveDate: NEXT_MONTH });
  expect(details && getBillingAgreement(details)).toMatch(/^Your subscription will automatically renew every month/);
});

const INVOICE: Invoice = {
  id: 'in_1',
  status: 'draft',
  lines: { data: [{ amount: 2799, metadata: {} }] },
  subtotal: 2799,
  total_excluding_tax: 2799,
  tax: 154,
  total: 2953,
  amount_due: 2953,
};

function getDetails(invoice: Invoice) {
  const selectedPrice = { interval_type: 'MONTH', interval_count: 1 } as ProductPrice;
  const payment = { selectedPrice, invoice, unitAmount: 2799 };
  return renderHook(() => useGetPaymentDetailsForRecurringPayments(payment)).result.current;
}
