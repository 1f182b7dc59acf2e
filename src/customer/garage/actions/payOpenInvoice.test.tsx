import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { usePayOpenInvoiceCustomerApp } from './usePayOpenInvoiceCustomerApp';

/** Marcus Ember's only vehicle, whose last payment has failed, on two screens. */
async function open() {
  const subscription = sandbox.data.accounts
    .flatMap(({ vehicles }) => vehicles)
    .find(({ vehicleId }) => vehicleId === 201)?.subscription;
  if (subscription) subscription.status = 'past_due';
  const { result } = renderHook(
    () => ({
      status: useAccountData().selectedSubscription?.status,
      garage: usePayOpenInvoiceCustomerApp(),
      settings: usePayOpenInvoiceCustomerApp(),
    }),
    { wrapper: inCustomerApp() },
  );
  await waitFor(() => expect(result.current?.status).toBe('past_due'));
  return () => result.current;
}

const PAYMENT = 'pay-open-subscription-invoice';

test('an overdue plan is paid once, whoever asks', async () => {
  const view = await open();
  const release = sandbox.holdNext(PAYMENT);
  let payments = [Promise.resolve<string | undefined>('')];
  await act(async () => {
    payments = [view().garage.handlePayOpenInvoice(), view().settings.handlePayOpenInvoice()];
  });
  expect([view().garage.isPayingInvoice, view().settings.isPayingInvoice]).toEqual([true, true]);

  release();
  expect(await act(() => Promise.all(payments))).toEqual(['active', undefined]);
  expect(sandbox.charges).toHaveLength(1);
  expect(view()).toMatchObject({ status: 'active', settings: { isPayingInvoice: false } });
});

test('a payment counts although the account could not be loaded again', async () => {
  const view = await open();
  sandbox.failAlways('user/me-compressed', 500);
  expect(await act(() => view().garage.handlePayOpenInvoice())).toBe('active');
  expect(view().status).toBe('active');
  expect(screen.queryByText(/could not process/)).toBeNull();
});

test('a payment whose answer is lost counts, and is not asked for again', async () => {
  const view = await open();
  sandbox.finishLate(PAYMENT);
  expect(await act(() => view().garage.handlePayOpenInvoice())).toBe('active');
  await waitFor(() => expect(view().status).toBe('active'));
  expect(screen.queryByText(/could not process/)).toBeNull();

  await act(() => view().garage.handlePayOpenInvoice());
  expect(sandbox.charges).toHaveLength(1);
});

test('a payment that is refused says so', async () => {
  const view = await open();
  sandbox.failNext(PAYMENT, 500);
  expect(await act(() => view().garage.handlePayOpenInvoice())).toBeUndefined();
  expect(screen.getByText(/could not process your payment/)).toBeOnTheScreen();
  expect(view().status).toBe('past_due');
});
