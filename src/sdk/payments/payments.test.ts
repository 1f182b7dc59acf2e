import { initPaymentSheet } from '@stripe/stripe-react-native';
import type { ApplePaySettings } from './PaymentSheet';

jest.mock('@stripe/stripe-react-native', () => ({ initPaymentSheet: jest.fn(async () => ({})) }));

const { preparePaymentSheet } = jest.requireActual<typeof import('./index')>('./index');

test('Apple Pay learns what is paid again and again where the library looks for it', async () => {
  const billing = {
    paymentType: 'Recurring',
    label: 'Plan',
    amount: '20',
    intervalUnit: 'month',
    intervalCount: 1,
  } as const;
  const request: ApplePaySettings['request'] = {
    type: 'Recurring',
    description: 'Monthly',
    billingAgreement: 'Monthly',
    managementUrl: 'https://dunbrisk.test',
    billing,
  };
  await preparePaymentSheet({
    merchantDisplayName: 'Dunbrisk',
    clientSecret: { setup: 'seti_1' },
    applePay: { merchantCountryCode: 'US', cartItems: [billing], request },
  });
  expect(jest.mocked(initPaymentSheet).mock.lastCall?.[0].applePay).toEqual({
    merchantCountryCode: 'US',
    cartItems: [billing],
    request,
    ...request,
  });
});
