import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EProductCategory } from '@/common';
import { EPurchaseType, FirebaseProvider } from '@/core';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { type Counter, CounterContext } from '@/features/checkout/counter/CounterContext';
import { ReaderForTests, VISA } from '@/features/checkout/counter/ReaderForTests';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { logAnalyticsEvent } from '@/sdk/analytics';
import { BottomSheetProvider } from '@/ui';
import { usePrepaidPromotionCheckoutAttendantApp } from './usePrepaidPromotionCheckoutAttendantApp';

const getPurchase = jest.fn();
const onPurchaseSuccess = jest.fn();

/** Staff sell a wash book to a guest. */
async function start(amount = 1550) {
  sandbox.data.billing.taxPercent = 0;
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.PrepaidWashPromotion, label: 'Ten washes', amount },
  ]);
  const wrapper = ({ children }: PropsWithChildren) => (
    <FirebaseProvider>
      <CheckoutForTests impersonationMode="Guest">
        <CounterContext value={{ PayInvoiceWithTerminalBottomSheet: ReaderForTests } as Counter}>
          <BottomSheetProvider>{children}</BottomSheetProvider>
        </CounterContext>
      </CheckoutForTests>
    </FirebaseProvider>
  );
  const { result } = renderHook(
    () => {
      const holder = useInvoice(async () => describeInvoice(sandbox.data, sale));
      const checkout = usePrepaidPromotionCheckoutAttendantApp({
        ...holder,
        loadingInvoice: holder.loading,
        purchaseType: EPurchaseType.PrepaidWash,
        getPurchase,
        onPurchaseSuccess,
        disableSavePaymentMethod: true,
      });
      return { ...checkout, invoice: holder.invoice };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.invoice).toBeTruthy());
  return () => result.current;
}

test('a refused card buys nothing; the next one pays, and what fails after that is done again for no money', async () => {
  const checkout = await start();
  await act(() => checkout().processPayment());
  await pressText('A card that is refused');
  await press('Try Again');
  expect(getPurchase).not.toHaveBeenCalled();
  expect(checkout().isProcessingPayment).toBe(false);

  getPurchase.mockRejectedValueOnce(new Error('The server is busy'));
  await pressText('Tap');
  expect(await screen.findByText(/Your payment went through, but/)).toBeTruthy();
  expect(checkout()).toMatchObject({ isProcessingPayment: false, terminalPaymentCard: VISA });

  await act(() => checkout().processPayment());
  await waitFor(() => expect(onPurchaseSuccess).toHaveBeenCalledTimes(1));
  expect(sandbox.charges).toMatchObject([{ amount: 1550, method: 'card' }]);
  expect(jest.mocked(logAnalyticsEvent).mock.calls).toEqual([
    ['purchase', expect.objectContaining({ value: 15.5, transaction_id: checkout().invoice?.id })],
  ]);
});

test('cash goes into the drawer once, in cents', async () => {
  const checkout = await start();
  sandbox.loseNext('pay-invoice-externally');
  await act(() => checkout().handleCashPayment(20, 4.5, 301, 31));
  expect(sandbox.requests.find(({ path }) => path.endsWith('pay-invoice-externally'))?.body).toMatchObject({
    cashData: { cashReceivedCents: 2000, changeReceivedCents: 450, data: { cashDrawerId: 301 } },
  });
  expect(onPurchaseSuccess).toHaveBeenCalledTimes(1);
  expect(sandbox.charges).toMatchObject([{ amount: 1550, method: 'cash' }]);
});

test('where nothing is due, nothing is read and nothing put into the drawer', async () => {
  const checkout = await start(0);
  await act(() => checkout().handleCashPayment(0, 0, 301, 31));
  expect(onPurchaseSuccess).toHaveBeenCalledTimes(1);
  expect(sandbox.charges).toEqual([]);
});
