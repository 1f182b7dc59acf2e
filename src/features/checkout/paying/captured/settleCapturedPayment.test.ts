import '@test/sandbox';
import type { Invoice } from '@/common';
import { errorReports } from '@/sdk/error-reports';
import { capturedPayments } from './capturedPayments';
import { settleCapturedPayment, unansweredPayments } from './settleCapturedPayment';

const PAYMENT = { paymentIntentId: 'pi_1', invoiceId: 'in_1', cents: 1450, userId: 'user-1', accountId: '' };
const OPEN: Invoice = {
  id: 'in_1',
  status: 'open',
  lines: { data: [] },
  subtotal: 1450,
  total: 1450,
  amount_due: 1450,
};
const PAID = { ...OPEN, status: 'paid' };
const VISA = { brand: 'visa', last4: '4242' };
const CHARGE = { receipt_url: 'https://receipt.test', payment_method_details: { card_present: VISA } };

const fail = async () => {
  throw new Error('No connection');
};

beforeEach(() => {
  jest.useFakeTimers();
  unansweredPayments.clear();
});

type Steps = Parameters<typeof settleCapturedPayment>[1];

function start(steps: Partial<Steps>, payment: object = {}) {
  const all = {
    finalize: jest.fn(steps.finalize ?? fail),
    getInvoice: jest.fn(steps.getInvoice ?? (async () => OPEN)),
    getRefundedCents: jest.fn(steps.getRefundedCents ?? fail),
    refund: jest.fn(steps.refund ?? fail),
  };
  const settle = async () => {
    const settlement = settleCapturedPayment({ ...PAYMENT, ...payment }, all);
    await jest.advanceTimersByTimeAsync(5000);
    return settlement;
  };
  const counts = () => [all.finalize, all.getInvoice, all.refund].map(({ mock }) => mock.calls.length);
  return { settle, counts };
}

test('the invoice is ended with the money, at the third try too', async () => {
  const finalize = jest.fn(fail as Steps['finalize'] & object);
  finalize.mockImplementationOnce(fail).mockImplementationOnce(fail);
  finalize.mockResolvedValue({ paymentIntent: { latest_charge: CHARGE }, invoice: PAID });
  await capturedPayments.keep(PAYMENT);
  const { settle, counts } = start({ finalize });

  expect(await settle()).toEqual({
    status: 'paid',
    invoice: PAID,
    paymentCard: VISA,
    receiptUrl: 'https://receipt.test',
  });
  expect(counts()).toEqual([3, 2, 0]);
  expect(await capturedPayments.list()).toEqual([]);
  expect(jest.mocked(errorReports.capture).mock.calls.map(([{ tags }]) => tags)).toEqual([
    { zud_duplicate_charge: 'TRY_PAY_INVOICE_ERROR' },
    { zud_duplicate_charge: 'TRY_PAY_INVOICE_ERROR' },
  ]);
});

test('an invoice that is paid all the same needs no more', async () => {
  const { settle, counts } = start({ getInvoice: async () => PAID });
  expect(await settle()).toEqual({ status: 'paid', invoice: PAID });
  expect(counts()).toEqual([1, 1, 0]);
});

test('what can be neither used nor given back stays, and the next attempt first asks whether it was given back', async () => {
  await capturedPayments.keep(PAYMENT);
  const first = start({});
  expect(await first.settle()).toEqual({ status: 'unsettled' });
  expect(first.counts()).toEqual([3, 3, 1]);
  const [kept] = await capturedPayments.list();
  expect(kept).toMatchObject({ ...PAYMENT, isRefundSent: true });

  const offline = start({}, kept);
  expect(await offline.settle()).toEqual({ status: 'unsettled' });
  expect(offline.counts()).toEqual([0, 0, 0]);

  const again = start({ getRefundedCents: async () => 0 }, kept);
  expect(await again.settle()).toEqual({ status: 'unsettled' });
  expect(again.counts()).toEqual([1, 1, 1]);

  const refunded = start({ getRefundedCents: async () => 1450 }, kept);
  expect(await refunded.settle()).toEqual({ status: 'given back' });
  expect(refunded.counts()).toEqual([0, 0, 0]);
  expect(await capturedPayments.list()).toEqual([]);
});

test.each([
  ['was not', true, { status: 'not taken' }, [0, 0, 0]],
  ['was', false, { status: 'given back' }, [3, 3, 1]],
])('a payment without an answer is ended, unless the money %s taken', async (_, isCanceled, settlement, counted) => {
  unansweredPayments.set(PAYMENT.paymentIntentId, async () => isCanceled);
  const { settle, counts } = start({ refund: async () => undefined });
  expect(await settle()).toEqual(settlement);
  expect(counts()).toEqual(counted);
});
