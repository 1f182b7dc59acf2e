import { getBillingAgreement } from './getBillingAgreement';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';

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
