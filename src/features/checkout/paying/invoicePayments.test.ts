import type { Invoice } from '@/common';
import { ConnectionError } from '@/core';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { AnswerLostError } from './AnswerLostError';
import { capturedPayments } from './captured/capturedPayments';
import type { Settlement } from './captured/settleCapturedPayment';
import { InvoicePayments } from './invoicePayments';

const { Paid, Canceled, Error: Failed } = EPaymentSheetStatus;

beforeEach(() => {
  jest.useFakeTimers();
});

const DRAFT: Invoice = { id: 'in_1', status: 'draft', lines: { data: [] }, subtotal: 900, total: 900, amount_due: 900 };

/** A server with one invoice, and a customer who answers each sheet as told. */
function start(...answers: (EPaymentSheetStatus | 'answer lost' | 'never shown')[]) {
  const server = { ...DRAFT };
  const payments = new InvoicePayments();
  const steps = {
    by: 'card' as const,
    finalize: jest.fn(async () => {
      if (server.status !== 'draft') throw new Error(`The invoice is ${server.status}`);
      server.status = 'open';
      return { ...server };
    }),
    collect: jest.fn(async () => {
      const answer = answers.shift();
      if (answer === 'never shown') throw new Error('No connection');
      if (answer !== 'answer lost') return answer ?? Failed;
      server.status = 'paid';
      throw new AnswerLostError('Timeout');
    }),
    getInvoice: jest.fn(async () => ({ ...server })),
    settle: jest.fn<Promise<Settlement>, []>(),
    onChange: jest.fn(),
  };
  const pay = () => payments.pay(DRAFT, steps);
  const counts = () => [steps.finalize, steps.collect, steps.getInvoice].map(({ mock }) => mock.calls.length);
  return { server, payments, steps, pay, counts };
}

test('a paid invoice is not paid again, even by a screen that still knows it as a draft', async () => {
  const { pay, counts, payments, steps } = start(Paid);
  expect((await pay()).status).toBe(Paid);
  expect(await pay()).toMatchObject({ status: Paid, invoice: { id: 'in_1', status: 'paid', amount_due: 900 } });
  expect(counts()).toEqual([1, 1, 0]);
  expect(payments.latest(DRAFT).status).toBe('paid');
  expect(await payments.findUnpaid(DRAFT, steps.getInvoice)).toBeUndefined();
});

test('nothing happens to an invoice that is not wanted any more, and nobody is asked about a paid one', async () => {
  const { pay, counts, steps } = start(Paid);
  const isStillWanted = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  Object.assign(steps, { isStillWanted });
  expect((await pay()).status).toBe(Canceled);
  expect(counts()).toEqual([0, 0, 0]);
  expect([(await pay()).status, (await pay()).status]).toEqual([Paid, Paid]);
  expect(isStillWanted).toHaveBeenCalledTimes(2);
});

test('a second press while the sheet is open does nothing', async () => {
  const { pay, counts } = start(Paid);
  expect((await Promise.all([pay(), pay()])).map(({ status }) => status)).toEqual([Paid, Canceled]);
  expect(counts()).toEqual([1, 1, 0]);
});

test.each([
  ['was closed', Canceled],
  ['failed', Failed],
])('after a sheet that %s the same invoice can be paid, without being finalized again', async (_, outcome) => {
  const { pay, counts, steps } = start(outcome, Paid);
  expect((await pay()).status).toBe(outcome);
  expect(steps.onChange).toHaveBeenLastCalledWith(expect.objectContaining({ status: 'open' }));
  expect((await pay()).status).toBe(Paid);
  expect(counts().slice(0, 2)).toEqual([1, 2]);
});

test('a finalized invoice is held when the next call fails', async () => {
  const { pay, counts, steps } = start('never shown', Paid);
  await expect(pay()).rejects.toThrow('No connection');
  expect(steps.onChange).toHaveBeenLastCalledWith(expect.objectContaining({ status: 'open' }));
  expect((await pay()).status).toBe(Paid);
  expect(counts().slice(0, 2)).toEqual([1, 2]);
});

test('the payment goes on where only the answer to finalizing is lost, also while the server is still at it', async () => {
  const { pay, counts, server, steps } = start(Paid);
  steps.finalize.mockImplementationOnce(async () => {
    setTimeout(() => Object.assign(server, { status: 'open' }), 1000);
    throw new ConnectionError('Gateway Timeout');
  });
  const payment = pay();
  await jest.advanceTimersByTimeAsync(3000);
  expect((await payment).status).toBe(Paid);
  expect(counts()).toEqual([1, 1, 2]);
});

test('a payment whose answer was lost is found with the server', async () => {
  const { pay, counts } = start('answer lost');
  expect((await pay()).status).toBe(Paid);
  expect(counts()).toEqual([1, 1, 1]);
});

test('the server may hear of a payment some seconds after its answer was lost', async () => {
  const { pay, counts, steps } = start('answer lost');
  steps.getInvoice
    .mockResolvedValueOnce({ ...DRAFT, status: 'open' })
    .mockRejectedValueOnce(new Error('No connection'));
  const payment = pay();
  await jest.advanceTimersByTimeAsync(3000);
  expect((await payment).status).toBe(Paid);
  expect(counts()).toEqual([1, 1, 3]);
});

test('an answer that was lost, and that the server knows of no payment for, is not blamed on the card', async () => {
  const { pay, steps } = start();
  steps.collect.mockRejectedValueOnce(new AnswerLostError('Timeout'));
  const payment = expect(pay()).rejects.toThrow('Please check your connection');
  await jest.advanceTimersByTimeAsync(10_000);
  await payment;
});

test('as long as the outcome is uncertain nothing is paid again or given up', async () => {
  const { pay, counts, payments, steps } = start('answer lost');
  const getInvoice = steps.getInvoice.getMockImplementation();
  steps.getInvoice.mockRejectedValue(new Error('No connection'));

  const payment = expect(pay()).rejects.toThrow('You will not be charged twice');
  await jest.advanceTimersByTimeAsync(10_000);
  await payment;
  await expect(pay()).rejects.toThrow('You will not be charged twice');
  await expect(payments.findUnpaid(DRAFT, steps.getInvoice)).rejects.toThrow('No connection');
  steps.getInvoice.mockImplementation(getInvoice);
  expect((await pay()).status).toBe(Paid);
  expect(counts().slice(0, 2)).toEqual([1, 1]);
});

test('whoever wants to give up an invoice waits until its payment has ended', async () => {
  const { pay, payments, steps } = start(Canceled);
  let close = (_: EPaymentSheetStatus) => {};
  steps.collect.mockReturnValueOnce(
    new Promise(resolve => {
      close = resolve;
    }),
  );
  const paying = pay();
  const giveUp = payments.findUnpaid(DRAFT, steps.getInvoice);
  close(Paid);
  await paying;
  expect(await giveUp).toBeUndefined();
});

test('what was settled long ago is forgotten, and what is uncertain is not', async () => {
  const { pay, payments, steps } = start(Paid, 'answer lost');
  await pay();
  steps.getInvoice.mockRejectedValue(new Error('No connection'));
  const uncertain = expect(payments.pay({ ...DRAFT, id: 'in_2' }, steps)).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(2 * 60 * 60 * 1000);
  await uncertain;

  await payments.pay({ ...DRAFT, id: 'in_3' }, steps).catch(() => {});
  expect(payments.latest(DRAFT).status).toBe('draft');
  await expect(payments.findUnpaid({ ...DRAFT, id: 'in_2' }, steps.getInvoice)).rejects.toThrow('No connection');
});

/** As the server may describe what a card reader has taken for it. */
const PAID_PAST_IT: Invoice = { ...DRAFT, status: 'paid', paid_out_of_band: true };

describe('what the card reader has taken', () => {
  const captured = { paymentIntentId: 'pi_1', invoiceId: DRAFT.id, cents: 900, userId: 'user-1', accountId: '' };
  beforeEach(() => capturedPayments.keep(captured));
  afterEach(() => capturedPayments.forget(captured.paymentIntentId));

  test.each<[Settlement, object | string, number]>([
    [{ status: 'paid', invoice: PAID_PAST_IT }, { paidBy: 'card', invoice: { paid_out_of_band: false } }, 0],
    [{ status: 'not taken' }, { status: Paid }, 1],
    [{ status: 'given back' }, 'goes back to your card', 0],
    [{ status: 'unsettled' }, 'You will not be charged twice', 0],
  ])('is settled before any other way: %j', async (settlement, outcome, collected) => {
    const { pay, steps } = start(Paid);
    steps.settle.mockResolvedValue(settlement);
    if (typeof outcome === 'string') await expect(pay()).rejects.toThrow(outcome);
    else expect(await pay()).toMatchObject(outcome);
    expect(steps.collect).toHaveBeenCalledTimes(collected);
  });

  test('is known as a card payment by whoever takes cash, also where the server alone tells that it is paid', async () => {
    const { payments, steps } = start('never shown');
    steps.getInvoice.mockRejectedValueOnce(new Error('No connection'));
    await expect(payments.pay(DRAFT, { ...steps, isReader: true })).rejects.toThrow('You will not be charged');
    steps.getInvoice.mockResolvedValue(PAID_PAST_IT);
    expect(await payments.pay(DRAFT, { ...steps, by: 'cash' })).toMatchObject({ status: Paid, paidBy: 'card' });
  });

  test('keeps its invoice from being given up', async () => {
    const { payments, steps } = start();
    await expect(payments.findUnpaid(DRAFT, steps.getInvoice)).rejects.toThrow('We could not confirm');
  });
});
