import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useOpenPaymentSelectorCustomerApp } from './useOpenPaymentSelectorCustomerApp';
import { usePayOpenInvoiceCustomerApp } from './usePayOpenInvoiceCustomerApp';

/** Marcus Ember's only vehicle, whose last payment has failed, on two screens. */
async function open(status = 'past_due') {
  marcusPlan().status = status;
  const { result } = renderHook(
    () => ({
      status: useAccountData().selectedSubscription?.status,
      garage: usePayOpenInvoiceCustomerApp(),
      settings: usePayOpenInvoiceCustomerApp(),
      choice: useOpenPaymentSelectorCustomerApp({}),
    }),
    { wrapper: inCustomerApp() },
  );
  await waitFor(() => expect(result.current?.status).toBe(status));
  return () => result.current;
}

function marcusPlan() {
  const vehicles = sandbox.data.accounts.flatMap(account => account.vehicles);
  const plan = vehicles.find(({ vehicleId }) => vehicleId === 201)?.subscription;
  if (!plan) throw new Error('Marcus Ember has no plan.');
  return plan;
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
  await act(async () => view().choice.openPaymentSelector());

  release();
  expect(await act(() => Promise.all(payments))).toEqual(['active', undefined]);
  expect(sandbox.charges).toHaveLength(1);
  expect(view()).toMatchObject({ status: 'active', settings: { isPayingInvoice: false } });
  expect(screen.queryByText(/Your recent payment failed/)).toBeNull();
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

test.each(['past_due', 'unpaid'])(
  'a plan that was %s and is paid elsewhere meanwhile is not called unpaid',
  async status => {
    const view = await open(status);
    marcusPlan().status = 'active';
    expect(await act(() => view().garage.handlePayOpenInvoice())).toBe('active');
    await waitFor(() => expect(view().status).toBe('active'));
    expect(screen.queryByText(/could not process/)).toBeNull();
    expect(sandbox.charges).toEqual([]);
  },
);

test.each([
  ['and the plan is still overdue', () => {}],
  ['and nobody can tell whether it was paid elsewhere', () => sandbox.failAlways('user/me-compressed', 500)],
])('a payment that is refused says so, %s', async (_, prepare) => {
  const view = await open();
  sandbox.failNext(PAYMENT, 500);
  prepare();
  expect(await act(() => view().garage.handlePayOpenInvoice())).toBeUndefined();
  expect(screen.getByText(/could not process your payment/)).toBeOnTheScreen();
  expect(view().status).toBe('past_due');
});
