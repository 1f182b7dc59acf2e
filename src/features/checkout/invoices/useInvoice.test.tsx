import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { EProductCategory, type Invoice } from '@/common';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { BottomSheetProvider } from '@/ui';
import { InvoiceBusyError } from './InvoiceBusyError';
import type { InvoiceHolder } from './InvoiceHolder';
import { useInvoice } from './useInvoice';

beforeEach(() => {
  sandbox.data.billing.taxPercent = 0;
});

async function start(as = 'member') {
  const sale = createInvoice(sandbox.data, `user-${as}`, [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  const wrapper = ({ children }: PropsWithChildren) => <CheckoutForTests as={as}>{children}</CheckoutForTests>;
  const view = renderHook(() => useInvoice(async () => describeInvoice(sandbox.data, sale)), { wrapper });
  await waitFor(() => expect(view.result.current.invoice?.amount_due).toBeDefined());
  return { ...view, sale, holder: () => view.result.current };
}

function Lane({ customer, invoice }: { customer: string; invoice?: Invoice }) {
  return (
    <CheckoutForTests as="attendant" impersonatingUserId={customer}>
      {invoice && <Checkout invoice={invoice} />}
    </CheckoutForTests>
  );
}

function Checkout({ invoice }: { invoice: Invoice }) {
  const holder = useInvoice(async () => invoice);
  return <Text>{`Due ${holder.invoice?.amount_due}`}</Text>;
}

const countCalls = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path)).length;

/** Answers the payment sheet as a customer does. */
async function payBy(label: string, holder: () => InvoiceHolder) {
  let payment: ReturnType<InvoiceHolder['payInvoice']> | undefined;
  act(() => {
    payment = holder().payInvoice();
  });
  await pressText(label);
  await act(async () => payment);
  return payment;
}

test('is paid once, and not given up afterwards', async () => {
  const { holder, unmount } = await start();
  expect(await payBy('Pay $14.00', holder)).toMatchObject({ status: 'Paid', invoice: { amount_due: 1400 } });
  expect(holder().invoice?.status).toBe('paid');
  expect((await holder().payInvoice()).status).toBe('Paid');
  expect(sandbox.charges).toMatchObject([{ amount: 1400, method: 'card' }]);

  unmount();
  await act(async () => {});
  expect(countCalls('cleanup-invoice')).toBe(0);
});

test('without its keys no sheet is shown, and the invoice is finalized only once', async () => {
  const { holder } = await start();
  sandbox.failNext('payment/payment-intent-payment-sheet', 500);
  await act(() => expect(holder().payInvoice()).rejects.toThrow(PAYMENT_ERROR));
  expect(holder().invoice?.status).toBe('open');

  expect((await payBy('Cancel', holder))?.status).toBe('Canceled');
  expect((await payBy('Use a card that is declined', holder))?.status).toBe('Error');
  expect(countCalls('finalize-invoice')).toBe(1);
  expect(sandbox.charges).toMatchObject([{ refusal: expect.stringContaining('declined') }]);
});

test('an invoice that is left unpaid is given up, and then the wallet is asked for what has come back', async () => {
  const { unmount, sale } = await start();
  unmount();
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toBe('user/wallet/balance'));
  expect(sandbox.requests.at(-2)).toMatchObject({ path: 'user/invoice/cleanup-invoice', status: 200 });
  expect(sale.status).toBe('deleted');
});

test('an invoice is given up for the customer for whom it was made, also when another one is served by then', async () => {
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  const { rerender } = render(<Lane customer="user-member" invoice={describeInvoice(sandbox.data, sale)} />);
  await screen.findByText('Due 1400');
  rerender(<Lane customer="user-family" invoice={describeInvoice(sandbox.data, sale)} />);
  rerender(<Lane customer="user-family" />);
  await waitFor(() => expect(sale.status).toBe('deleted'));
});

describe('a checkout that was open overnight', () => {
  async function startOvernight() {
    const sales: ReturnType<typeof createInvoice>[] = [];
    const wrapper = ({ children }: PropsWithChildren) => (
      <CheckoutForTests>
        <BottomSheetProvider>{children}</BottomSheetProvider>
      </CheckoutForTests>
    );
    const sell = async () => {
      const items = [{ type: EProductCategory.WashType, label: 'Shine', amount: 1400 + 100 * sales.length, id: 2 }];
      sales.push(createInvoice(sandbox.data, 'user-member', items));
      return describeInvoice(sandbox.data, sales.at(-1) as never);
    };
    const { result } = renderHook(() => useInvoice(sell), { wrapper });
    await waitFor(() => expect(result.current.invoice?.amount_due).toBe(1400));
    const now = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(now + 9 * 60 * 60 * 1000);
    return { sales, holder: () => result.current };
  }
  afterEach(() => jest.mocked(Date.now).mockRestore());

  test.each([
    ['when the app comes back', () => setAppState('active')],
    [
      'at the latest when it is to be paid',
      (holder: () => InvoiceHolder) => act(() => expect(holder().payInvoice()).rejects.toThrow('It has ended')),
    ],
  ])('ends its invoice and has a new one, %s', async (_, goOn) => {
    const { holder, sales } = await startOvernight();
    await goOn(holder);
    await waitFor(() => expect(holder()).toMatchObject({ loading: false, invoice: { amount_due: 1500 } }));
    expect(sales.map(({ status }) => status)).toEqual(['deleted', 'draft']);
    await payBy('Pay $15.00', holder);
    expect(sandbox.charges).toMatchObject([{ amount: 1500 }]);
  });

  test('keeps the invoice that was paid meanwhile', async () => {
    const { holder, sales } = await startOvernight();
    for (const sale of sales) sale.status = 'paid';
    await setAppState('active');
    await waitFor(() => expect(holder()).toMatchObject({ loading: false, invoice: { status: 'paid' } }));
    expect((await holder().payInvoice()).status).toBe('Paid');
    expect(sales).toHaveLength(1);
    expect(sandbox.charges).toEqual([]);
  });
});

test('a change that comes while another runs is refused, and the first one counts', async () => {
  const { holder, sale } = await start();
  const changeTo = (total: number) => async () => ({ ...describeInvoice(sandbox.data, sale), total });
  await act(async () => {
    const first = holder().modifyInvoice(changeTo(1));
    await expect(holder().modifyInvoice(changeTo(2))).rejects.toThrow(InvoiceBusyError);
    await first;
  });
  expect(holder()).toMatchObject({ loading: false, invoice: { total: 1 } });
});

test('the switch of the wallet shows what the invoice says', async () => {
  const { holder } = await start('family');
  expect(holder().invoice?.amount_due).toBe(150);
  await act(async () => holder().setUseWalletBalance({ useWalletBalance: false }));
  await waitFor(() => expect(holder().invoice?.amount_due).toBe(1400));

  sandbox.failNext('apply-wallet-balance-to-invoice', 500);
  await act(async () => holder().setUseWalletBalance({ useWalletBalance: true }));
  await waitFor(() => expect(holder().useWalletBalance.useWalletBalance).toBe(false));
  expect(holder().invoice?.amount_due).toBe(1400);
});
