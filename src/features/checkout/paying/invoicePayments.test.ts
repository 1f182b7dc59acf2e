import type { Invoice } from '@/common';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { InvoicePayments } from './invoicePayments';

const { Paid, Canceled, Error: Failed } = EPaymentSheetStatus;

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
      // The server hears of a payment by the sheet a moment later.
      if (answer === 'answer lost') server.status = 'paid';
      return answer === 'answer lost' ? Failed : (answer ?? Failed);
    }),
    getInvoice: jest.fn(async () => ({ ...server })),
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

test('a payment whose answer was lost is found with the server', async () => {
  const { pay, counts } = start('answer lost');
  expect((await pay()).status).toBe(Paid);
  expect(counts()).toEqual([1, 1, 1]);
});

test('as long as the outcome is uncertain nothing is paid again or given up', async () => {
  const { pay, counts, payments, steps } = start('answer lost');
  const offline = new Error('No connection');
  steps.getInvoice.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);

  await expect(pay()).rejects.toThrow('You will not be charged twice');
  await expect(pay()).rejects.toThrow('You will not be charged twice');
  await expect(payments.findUnpaid(DRAFT, steps.getInvoice)).rejects.toThrow('No connection');
  expect((await pay()).status).toBe(Paid);
  expect(counts()).toEqual([1, 1, 4]);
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
