import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { BrandingContextProvider, selectBranding } from '@/core';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';
import { useApplePayRecurringPayment } from './useApplePayRecurringPayment';

const BRANDING = selectBranding({ branding: { generalInformation: {} } }, [], '');
const wrapper = ({ children }: PropsWithChildren) => (
  <BrandingContextProvider value={BRANDING}>{children}</BrandingContextProvider>
);

test.each<[string, Partial<RecurringPaymentDetails>, object]>([
  ['a monthly plan', {}, { amount: '27.99', intervalUnit: 'month', intervalCount: 1 }],
  ['one that the wallet helps to pay at first', { amountDue: 300, accountCredits: 2499 }, { amount: '27.99' }],
  [
    'one that costs less at first',
    { amountDue: 1476, discount: { coupon: { duration: 'once' } } },
    { amount: '27.99' },
  ],
  [
    'one that costs less for good',
    { amountDue: 1476, discount: { coupon: { duration: 'forever' } } },
    { amount: '14.76' },
  ],
  ['four weeks', { intervalType: 'WEEK', intervalCount: 4 }, { intervalUnit: 'day', intervalCount: 28 }],
])('Apple Pay tells the price of %s', (_, details, billing) => {
  const { result } = renderHook(() => useApplePayRecurringPayment('Dunbrisk'), { wrapper });
  const settings = result.current.getApplePayRecurringPaymentParams({
    amountDue: 2799,
    intervalType: 'MONTH',
    intervalCount: 1,
    preTaxAmount: 2799,
    ...details,
  });
  expect(settings.request?.billing).toMatchObject(billing);
});
