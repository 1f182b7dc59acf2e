import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, finalizeInvoice, findInvoice, payInvoice } from '@sandbox/billing/invoices';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EProductCategory } from '@/common';
import { FirebaseProvider } from '@/core';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { type Counter, CounterContext } from '@/features/checkout/counter/CounterContext';
import { ReaderForTests, VISA } from '@/features/checkout/counter/ReaderForTests';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import { RetailWashInvoiceProvider } from '@/features/checkout/invoices/RetailWashInvoiceProvider';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { GetWashContextProvider } from '@/features/checkout/wash-selection/GetWashContext';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { BottomSheetProvider } from '@/ui';
import { usePayForCheckout } from './usePayForCheckout';

const getWash = jest.fn();
const onPaymentFailed = jest.fn();

/** Staff sell a wash for $14.00 to a guest. */
async function start() {
  sandbox.data.billing.taxPercent = 0;
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  const initialInvoice = describeInvoice(sandbox.data, sale);
  const wash = { washData: [], wizardLocation: sandbox.data.sites[1], isRemoteWash: false };
  const selections = { washSelections: { washType: { id: 2 } }, interiorWashSelections: {}, detailWashSelections: {} };

  const wrapper = ({ children }: PropsWithChildren) => (
    <FirebaseProvider>
      <CheckoutForTests impersonationMode="Guest">
        <CounterContext value={{ PayInvoiceWithTerminalBottomSheet: ReaderForTests } as Counter}>
          <GetWashContextProvider value={{ ...wash, ...selections } as never}>
            <BottomSheetProvider>
              <RetailWashInvoiceProvider
                initialInvoice={initialInvoice}
                vehicleId={null}
                tunnelSessionId={9}
                onOutdated={() => {}}
              >
                {children}
              </RetailWashInvoiceProvider>
            </BottomSheetProvider>
          </GetWashContextProvider>
        </CounterContext>
      </CheckoutForTests>
    </FirebaseProvider>
  );
  const { result } = renderHook(
    () => {
      const { invoice, payBy, payInvoice } = useRetailWashInvoiceContext();
      const lane = { tunnelSessionId: 9, interiorLaneId: '4', storedWashApplied: false, checkoutId: 1 };
      const invoiceOfWash = { invoice, payBy, payInvoice };
      return {
        invoice,
        ...usePayForCheckout({ ...lane, ...invoiceOfWash, validateAndRedeemWash: getWash, onPaymentFailed }),
      };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.invoice).toBeTruthy());
  return () => result.current;
}

test('a card that the reader has taken pays for one wash, which can be asked for again', async () => {
  const checkout = await start();
  await act(() => checkout().handleCheckout());
  await pressText('A card that is refused');
  await press('close');
  expect(getWash).not.toHaveBeenCalled();

  await pressText('Tap');
  await waitFor(() => expect(getWash).toHaveBeenCalledTimes(1));
  expect(getWash.mock.lastCall).toMatchObject([
    { checkoutId: 1, tunnelSessionId: 9, interiorLaneId: '4', isCashPayment: false, paymentIntentId: 'pi_1' },
    { status: 'paid', amount_due: 1400 },
    VISA,
  ]);

  await act(() => checkout().handleCheckout());
  expect(getWash).toHaveBeenCalledTimes(2);
  expect(sandbox.charges).toHaveLength(1);
  expect(onPaymentFailed).not.toHaveBeenCalled();
});

test('cash is taken once, also when the answer to it was lost', async () => {
  const checkout = await start();
  sandbox.loseNext('pay-invoice-externally', 504);
  await act(() => checkout().handleCashPayment(20, 6, 301, 31));
  expect(getWash).toHaveBeenCalledTimes(1);
  expect(getWash.mock.lastCall).toMatchObject([{ isCashPayment: true }, { status: 'paid' }]);
  expect(checkout().invoice?.status).toBe('paid');

  await act(() => checkout().handleCashPayment(20, 6, 301, 31));
  expect(getWash).toHaveBeenCalledTimes(2);
  expect(sandbox.charges).toMatchObject([{ method: 'cash', amount: 1400 }]);
  expect(sandbox.data.cashMovements.filter(({ kind }) => kind === 'sales')).toMatchObject([
    { to: '3001', cents: 1400 },
  ]);
  const [request] = sandbox.requests.filter(({ path }) => path.endsWith('pay-invoice-externally'));
  expect(request?.body).toMatchObject({ cashData: { cashReceivedCents: 2000, changeReceivedCents: 600 } });
});

test('cash for what a card has paid meanwhile is given back, and the wash is had for the card', async () => {
  const checkout = await start();
  const sale = findInvoice(sandbox.data, 'user-member', checkout().invoice?.id ?? '');
  finalizeInvoice(sandbox.data, sale);
  payInvoice(sandbox.data, sale, { card: VISA });

  await act(() => checkout().handleCashPayment(20, 6, 301, 31));
  expect(screen.getByText('This was already paid by card. Please give the cash back.')).toBeTruthy();
  expect(getWash).not.toHaveBeenCalled();
  await act(() => checkout().handleCheckout());
  expect(getWash.mock.lastCall).toMatchObject([{ isCashPayment: false }, { status: 'paid' }]);
  expect(sandbox.charges.filter(({ refusal }) => !refusal)).toMatchObject([{ method: 'card' }]);
});

test('no wash is handed over for cash while a card is still being charged for it', async () => {
  const checkout = await start();
  let close = () => {};
  const untilClosed = new Promise<void>(resolve => {
    close = resolve;
  });
  const { invoice } = checkout();
  if (!invoice) throw new Error('There is no invoice.');
  const payingByCard = invoicePayments.pay(invoice, {
    by: 'card',
    finalize: async () => ({ ...invoice, status: 'open' }),
    collect: () => untilClosed.then(() => EPaymentSheetStatus.Canceled),
    getInvoice: async () => invoice,
    settle: async () => ({ status: 'unsettled' }),
  });

  await act(() => checkout().handleCashPayment(20, 6, 301, 31));
  expect(getWash).not.toHaveBeenCalled();
  expect(screen.getByText('Error finalizing cash payment')).toBeTruthy();
  close();
  await payingByCard;
});
