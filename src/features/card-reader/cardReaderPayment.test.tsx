import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice, type SandboxInvoice } from '@sandbox/billing/invoices';
import { confirmReaderPayment, createReaderPayment } from '@sandbox/billing/readerPayments';
import { inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useEffect } from 'react';
import { EProductCategory } from '@/common';
import { type Counter, CounterContext } from '@/features/checkout/counter/CounterContext';
import { useCashPayment } from '@/features/checkout/counter/useCashPayment';
import { useReaderOrSheet } from '@/features/checkout/counter/useReaderOrSheet';
import { useInvoice } from '@/features/checkout/invoices/useInvoice';
import { capturedPayments } from '@/features/checkout/paying/captured/capturedPayments';
import { usePaymentFailedModal } from '@/features/checkout/paying/usePaymentFailedModal';
import { Animation, type AnimationProps } from '@/sdk/animation';
import { operations } from '@/sdk/card-reader/standInReader';
import { PayInvoiceWithTerminalBottomSheet } from './PayInvoiceWithTerminalBottomSheet';
import { useStripeTerminalContext } from './StripeTerminalContext';

jest.mock('@/sdk/animation', () => ({ Animation: jest.fn() }));
jest.mocked(Animation).mockImplementation(PlayedAtOnce);

function PlayedAtOnce({ loop, onFinish }: AnimationProps): never {
  useEffect(() => {
    if (!loop) onFinish?.();
  }, [loop, onFinish]);
  return null as never;
}

const user = userEvent.setup();
const handlePaymentWithReader = jest.fn();

/** Staff sell a wash for $14.00, with the reader at hand. */
async function start() {
  sandbox.data.billing.taxPercent = 0;
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  const App = inCustomerApp('attendant', { actingFor: 'user-member' });
  const wrapper = ({ children }: PropsWithChildren) => (
    <App>
      <CounterContext value={{ PayInvoiceWithTerminalBottomSheet } as Counter}>{children}</CounterContext>
    </App>
  );
  const { result, unmount } = renderHook(useSale, { wrapper, initialProps: sale });
  await waitFor(() => expect(result.current?.invoice).toBeTruthy());
  await act(() => result.current.terminal.initializeTerminal());
  await act(() => result.current.terminal.connectReader({ serialNumber: 'STRM1' }, 'tml_1'));
  return { sale, counter: () => result.current, unmount };
}

const isStillWanted = jest.fn(async () => true);

function useSale(sale: SandboxInvoice) {
  const holder = useInvoice(async () => describeInvoice(sandbox.data, sale), true, { isStillWanted });
  const payWithReaderOrSheet = useReaderOrSheet();
  return {
    ...holder,
    terminal: useStripeTerminalContext(),
    showPaymentFailed: usePaymentFailedModal(),
    payCash: useCashPayment(holder.payBy),
    payByCard: () =>
      holder.invoice &&
      payWithReaderOrSheet({
        invoice: holder.invoice,
        payBy: holder.payBy,
        handleManualPayment: holder.payInvoice,
        handlePaymentWithReader,
      }),
  };
}

/** What the customer has really paid, in cents. */
const getTaken = () =>
  sandbox.charges
    .filter(({ refusal }) => !refusal)
    .reduce((sum, { amount, refunded = 0 }) => sum + amount - refunded, 0);

test('a card that was found too late is not charged', async () => {
  const { counter } = await start();
  await act(async () => counter().payByCard());
  await screen.findByText('Tap a card');
  isStillWanted.mockResolvedValueOnce(false);
  await pressText('Tap a card');
  await waitFor(() =>
    expect(handlePaymentWithReader).toHaveBeenCalledWith(expect.objectContaining({ status: 'Canceled' })),
  );
  expect(getTaken()).toBe(0);
});

test('a declined card is told, and the next one pays, once', async () => {
  const { counter, sale } = await start();
  await act(async () => counter().payByCard());
  await pressText('Tap a card that is declined');
  await waitFor(() => expect(handlePaymentWithReader).toHaveBeenCalledTimes(1));
  expect(handlePaymentWithReader.mock.lastCall?.[0]).toMatchObject({ status: 'Error', declineCode: 'generic_decline' });

  await pressText('Tap a card');
  await waitFor(() => expect(handlePaymentWithReader).toHaveBeenCalledTimes(2));
  expect(handlePaymentWithReader.mock.lastCall?.[0]).toMatchObject({
    status: 'Paid',
    invoice: { id: sale.id, status: 'paid' },
    paymentCard: { last4: '4242' },
  });
  expect(counter().invoice?.status).toBe('paid');
  expect(getTaken()).toBe(1400);
  expect(sandbox.data.readerPayments).toHaveLength(1);
  expect(await capturedPayments.list()).toEqual([]);
});

test('why a card was refused is closed when the next one has paid', async () => {
  const { counter } = await start();
  handlePaymentWithReader.mockImplementationOnce(refusal => counter().showPaymentFailed(refusal));
  await act(async () => counter().payByCard());
  await pressText('Tap a card that is declined');
  await screen.findByText(/try another card/);
  await pressText('Tap a card');
  await waitFor(() => expect(screen.queryByText(/try another card/)).toBeNull());
  expect(getTaken()).toBe(1400);
});

test('nobody has to hurry: where the reader gives up, it reads again', async () => {
  const error = { code: 'CARD_READ_TIMED_OUT', message: 'There was no card.', reason: 'no-card' } as const;
  const collection = jest.spyOn(operations, 'collectPaymentMethod').mockResolvedValueOnce({ error });
  collection.mockResolvedValueOnce({ error });
  const { counter } = await start();
  await act(async () => counter().payByCard());
  await pressText('Tap a card');
  await waitFor(() => expect(handlePaymentWithReader.mock.calls).toMatchObject([[{ status: 'Paid' }]]));
  collection.mockRestore();
});

test.each([
  ['for which no card could be read', 'collectPaymentMethod', { code: 'READER_ERROR', message: 'Broken' }],
  [
    'that could not be charged',
    'confirmPaymentIntent',
    { code: 'INVALID_REQUIRED_PARAMETER', message: 'Forgotten', reason: 'not-confirmable' },
  ],
] as const)('a payment %s is canceled, and the next attempt makes another one', async (_, step, error) => {
  const failure = jest.spyOn(operations, step).mockResolvedValueOnce({ error });
  const { counter } = await start();
  await act(async () => counter().payByCard());
  if (step === 'confirmPaymentIntent') await pressText('Tap a card');
  await waitFor(() => expect(handlePaymentWithReader).toHaveBeenCalledTimes(1));
  await pressText('Tap a card');
  await waitFor(() => expect(handlePaymentWithReader.mock.lastCall?.[0]).toMatchObject({ status: 'Paid' }));
  expect(sandbox.data.readerPayments).toMatchObject([{ status: 'canceled' }, { status: 'succeeded' }]);
  expect(getTaken()).toBe(1400);
  failure.mockRestore();
});

test('money that was taken without an answer is never taken again', async () => {
  const { counter } = await start();
  await act(async () => counter().payByCard());
  await pressText('Tap, and lose the answer');
  await waitFor(() => expect(handlePaymentWithReader.mock.lastCall?.[0]).toMatchObject({ status: 'Paid' }));
  expect(getTaken()).toBe(1400);
  expect(sandbox.charges).toHaveLength(1);
});

test('money for which the invoice can not be ended is used before anything else is done, whatever way is chosen', async () => {
  const { counter, sale } = await start();
  sandbox.failAlways('finalize-terminal-invoice', 500);
  sandbox.failAlways('refund-stripe-payment', 500);
  const { terminal, invoice } = counter();
  let result: unknown;
  act(
    () =>
      void terminal.processStripeTerminalPayment({}, invoice).then(ended => {
        result = ended;
      }),
  );
  await pressText('Tap a card');
  await waitFor(() => expect(result).toMatchObject({ status: 'FAILED', notice: expect.any(Error) }));
  expect(getTaken()).toBe(1400);

  sandbox.recover();
  await act(() => expect(counter().payCash(20, 6, 3, 31)).rejects.toThrow('give the cash back'));
  expect(sale.status).toBe('paid');
  expect(getTaken()).toBe(1400);
  expect(sandbox.charges).toMatchObject([{ method: 'card' }]);
});

test('money that an earlier run of the app has left is given back at its start', async () => {
  const sale = createInvoice(sandbox.data, 'user-member', []);
  const payment = createReaderPayment(sandbox.data, { amount: 1400, metadata: { invoiceId: sale.id } });
  confirmReaderPayment(sandbox.data, payment, { card: { brand: 'visa', last4: '4242' } });
  const owner = { userId: 'user-member', accountId: 'account-member' };
  await capturedPayments.keep({ paymentIntentId: payment.id, invoiceId: sale.id, cents: 1400, ...owner });
  expect(getTaken()).toBe(1400);

  await start();
  await waitFor(async () => expect(await capturedPayments.list()).toEqual([]));
  expect(getTaken()).toBe(0);
});

test('for a card that is typed in, the reader stops first', async () => {
  const { counter } = await start();
  await act(async () => counter().payByCard());
  await screen.findByText('Tap a card');
  await user.press(screen.getByText('Capture Card Manually'));
  await pressText('Pay $14.00');
  await waitFor(() => expect(counter().invoice?.status).toBe('paid'));
  expect(screen.queryByText('Tap a card')).toBeNull();
  expect(getTaken()).toBe(1400);
});

test('another sum is another payment, and the first one ends', async () => {
  const { counter } = await start();
  const { terminal, invoice } = counter();
  const breakOff = async (amount_due: number) => {
    act(() => void terminal.processStripeTerminalPayment({}, invoice && { ...invoice, amount_due }));
    await pressText('Break off');
  };
  await breakOff(1400);
  await breakOff(1400);
  await breakOff(900);
  await waitFor(() =>
    expect(sandbox.data.readerPayments).toMatchObject([
      { amount: 1400, status: 'canceled' },
      { amount: 900, status: 'requiresPaymentMethod' },
    ]),
  );
});

test('a reader that goes off in the middle is no refused card', async () => {
  const { counter } = await start();
  await act(async () => counter().payByCard());
  await pressText('Unplug the reader');
  expect(await screen.findByText(/Connect to Reader/)).toBeTruthy();
  await waitFor(() => expect(handlePaymentWithReader.mock.calls).toMatchObject([[{ status: 'Canceled' }]]));
  expect(getTaken()).toBe(0);
});

test('a reader that gets nowhere makes room for another way to pay', async () => {
  const error = { code: 'STRIPE_API_CONNECTION_ERROR', message: 'Offline' };
  const creation = jest.spyOn(operations, 'createPaymentIntent').mockResolvedValue({ error });
  const { counter } = await start();
  await act(async () => counter().payByCard());
  await screen.findByText(/The card could not be read/);
  await waitFor(() => expect(screen.queryByText('Capture Card Manually')).toBeNull());
  creation.mockRestore();
});

test("staff save the customer's card once, also when that was never answered", async () => {
  const { counter } = await start();
  let isSaved: boolean | undefined;
  act(
    () =>
      void counter()
        .terminal.addCustomerCard()
        .then(saved => {
          isSaved = saved;
        }),
  );
  await pressText('Tap, and lose the answer');
  await waitFor(() => expect(isSaved).toBe(false));

  expect(await act(() => counter().terminal.addCustomerCard())).toBe(true);
  const cards = sandbox.data.cards.filter(({ userId }) => userId === 'user-member');
  expect(cards.map(({ card }) => card?.last4)).toEqual(['4242', '4242', '4444']);
});

test('a card is no longer saved when staff have turned away before the reader was ready', async () => {
  const { counter } = await start();
  const release = sandbox.holdNext('get-terminal-setup-intent');
  const saving = counter().terminal.addCustomerCard();
  await act(() => counter().terminal.cancelReadCard());
  await act(async () => release());
  await waitFor(() => expect(saving).resolves.toBe(false));
  expect(screen.queryByText('Tap a card')).toBeNull();
});
