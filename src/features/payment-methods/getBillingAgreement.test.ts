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

test.each([
  ['is larger than the bill', -5000, 0, 2953],
  ['pays a part of it', -1000, 1953, 1000],
  ['is a debt', 700, 3653, undefined],
])('of a wallet that %s the renewal counts what this bill takes', (_, starting_balance, amount_due, accountCredits) => {
  const invoice: Invoice = {
    id: 'in_1',
    status: 'draft',
    lines: { data: [{ amount: 2799, metadata: {} }] },
    subtotal: 2799,
    total_excluding_tax: 2799,
    tax: 154,
    total: 2953,
    starting_balance,
    amount_due,
  };
  const selectedPrice = { interval_type: 'MONTH', interval_count: 1 } as ProductPrice;
  const { result } = renderHook(() => useGetPaymentDetailsForRecurringPayments({ selectedPrice, invoice }));
  expect(result.current).toMatchObject({ amountDue: amount_due, preTaxAmount: 2799, accountCredits });
});
