import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, finalizeInvoice } from '@sandbox/billing/invoices';
import { sandbox } from '@test/sandbox';
import { renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { EProductCategory } from '@/common';
import { BrandingContextProvider, selectBranding, UserImpersonationContextProvider } from '@/core';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { preparePaymentSheet } from '@/sdk/payments';
import type { PaymentSheetParams } from './PaymentSheetParams';
import { usePaymentSheet } from './usePaymentSheet';

jest.mock('@/sdk/payments', () => ({
  ...jest.requireActual('@/sdk/payments/index.web'),
  preparePaymentSheet: jest.fn(),
}));

const present = jest.fn();

beforeEach(() => {
  sandbox.data.billing.taxPercent = 0;
  sandbox.data.branding.generalInformation.enable_google_pay = true;
  jest.mocked(preparePaymentSheet).mockResolvedValue({ present: present.mockResolvedValue(undefined) });
});

type Seller = 'customer' | 'staff' | 'staff for a guest' | 'staff for nobody';

async function pay(seller: Seller, params?: PaymentSheetParams) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <CheckoutForTests impersonationMode={seller === 'staff for a guest' ? 'Guest' : 'None'}>
      <UserImpersonationContextProvider
        value={{
          canImpersonateUser: true,
          impersonatingUserId: seller === 'customer' || seller === 'staff for nobody' ? undefined : 'user-family',
          showImpersonateBar: false,
          setShowImpersonateBar() {},
        }}
      >
        <BrandingContextProvider value={branding}>
          <CounterContext value={{ ...use(CounterContext), isStaffed: seller !== 'customer' }}>
            {children}
          </CounterContext>
        </BrandingContextProvider>
      </UserImpersonationContextProvider>
    </CheckoutForTests>
  );
  const branding = selectBranding(
    { branding: sandbox.data.branding, attendantMode: { configuration: { minutes_to_use_saved_payment_method: 30 } } },
    [],
    'dunbrisk',
  );
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1450, id: 2 },
  ]);
  finalizeInvoice(sandbox.data, sale);
  const { result } = renderHook(usePaymentSheet, { wrapper });
  return result.current(describeInvoice(sandbox.data, sale), params);
}

test.each<[string, Seller, PaymentSheetParams | undefined, boolean, boolean]>([
  ['customers use their saved cards and wallets', 'customer', undefined, true, true],
  ['a purchase may leave saved cards out', 'customer', { disableSavePaymentMethod: true }, false, true],
  ['staff have a limited time for saved cards, and no wallets', 'staff', undefined, false, false],
  ['that time may be set aside', 'staff', { allowSavedPaymentMethodsOverride: true }, true, false],
  ['a guest has no saved cards', 'staff for a guest', { allowSavedPaymentMethodsOverride: true }, false, false],
  ['whom no record stands for gets neither those of the staff', 'staff for nobody', undefined, false, false],
])('%s', async (_, seller, params, savedCards, wallets) => {
  expect(await pay(seller, params)).toBe('Paid');
  const settings = jest.mocked(preparePaymentSheet).mock.lastCall?.[0];
  expect([!!settings?.customer, !!settings?.applePay, !!settings?.googlePay]).toEqual([savedCards, wallets, wallets]);
});

test('Apple Pay lists what is bought in dollars, and last what is charged', async () => {
  sandbox.data.walletCents['user-member'] = 1250;
  await pay('customer');
  expect(jest.mocked(preparePaymentSheet).mock.lastCall?.[0].applePay?.cartItems).toMatchObject([
    { label: 'Shine', amount: '14.5' },
    { label: 'Dunbrisk (via Dunbrisk)', amount: '2' },
  ]);
});
