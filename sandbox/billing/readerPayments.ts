import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { EErrorId } from '@/common';
import { describeInvoice } from './describeInvoice';
import { assertStatus, type Charge, finalizeInvoice, type PaymentCard, type SandboxInvoice, settle } from './invoices';

/** A payment that a card reader takes at the payment provider. The platform hears of it when the app says so. */
export interface ReaderPayment {
  id: string;
  invoiceId: string;
  /** In cents. */
  amount: number;
  status: 'requiresPaymentMethod' | 'succeeded' | 'canceled';
}

export function createReaderPayment(
  { readerPayments }: SandboxData,
  { amount, metadata }: { amount: number; metadata: { invoiceId: string } },
) {
  const payment: ReaderPayment = {
    id: `pi_reader_${readerPayments.length + 1}`,
    invoiceId: metadata.invoiceId,
    amount,
    status: 'requiresPaymentMethod',
  };
  readerPayments.push(payment);
  return payment;
}

export function findReaderPayment({ readerPayments }: SandboxData, id: string) {
  const payment = readerPayments.find(candidate => candidate.id === id);
  return found(payment, EErrorId.InvoicePaymentIntentMissing, `There is no payment intent ${id}.`);
}

/** Takes the money, however often it is asked for, once. */
export function confirmReaderPayment(
  data: SandboxData,
  payment: ReaderPayment,
  { card, declined }: { card: PaymentCard; declined?: boolean },
) {
  if (payment.status === 'succeeded') return;
  if (payment.status === 'canceled') throw new Refusal('payment_intent_unexpected_state', 'It was canceled.');

  const { userId } = found(
    data.invoices.find(({ id }) => id === payment.invoiceId),
    EErrorId.InvoiceNotFound,
    `There is no invoice ${payment.invoiceId}.`,
  );
  const { id: paymentIntentId, invoiceId, amount } = payment;
  const charge: Charge = { invoiceId, userId, amount, method: 'card', card, paymentIntentId };
  data.charges.push(charge);
  if (declined) {
    charge.refusal = 'Your card was declined.';
    throw new Refusal('card_declined', charge.refusal, 402, {
      decline_code: 'generic_decline',
      paymentIntent: payment,
    });
  }
  payment.status = 'succeeded';
}

export function cancelReaderPayment(payment: ReaderPayment) {
  if (payment.status === 'succeeded') throw new Refusal('payment_intent_unexpected_state', 'It has succeeded.');
  payment.status = 'canceled';
}

/** The money is there: the invoice is paid by it. */
export function finalizeWithReaderPayment(data: SandboxData, invoice: SandboxInvoice, payment: ReaderPayment) {
  assertStatus(invoice, 'draft', 'open');
  const due = describeInvoice(data, invoice).amount_due;
  if (payment.status !== 'succeeded' || payment.invoiceId !== invoice.id || payment.amount !== due) {
    throw new Refusal(EErrorId.PaymentValidationFailed, `${payment.id} doesn't pay ${due} for ${invoice.id}.`);
  }
  if (invoice.status === 'draft') finalizeInvoice(data, invoice);
  // To the payment provider this money comes from outside of the invoice, as cash does.
  settle(data, invoice, { paid_out_of_band: true });
}
