import { EInvoiceStatus, type Invoice, isPaid } from '@/common';
import { askAfterFailure, askUntilDone, delayRestart } from '@/core';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { AnswerLostError } from './AnswerLostError';
import { CashNotWantedError } from './CashNotWantedError';
import { type CapturedPayment, findCapturedPayment } from './captured/capturedPayments';
import type { Settlement } from './captured/settleCapturedPayment';
import { PaymentGivenBackError } from './PaymentGivenBackError';
import { PaymentUncertainError } from './PaymentUncertainError';
import type { IsStillWanted, PaymentResult, PaymentWay } from './PaymentWay';

/**
 * Pays each invoice once. It remembers what became of every invoice that the app has tried to pay, also when the screen
 * that did so is gone:
 *
 * - open: it can be paid, and given up;
 * - being paid: a further attempt does nothing, and whoever wants to give it up waits for the outcome;
 * - captured: the card reader took money, or may have, and the invoice doesn't say so. The next attempt settles that and
 *   takes nothing anew, and the invoice is kept;
 * - paid: a further attempt answers that at once;
 * - uncertain: the answer was lost, and the server couldn't be asked. It is, before anything else happens to the invoice.
 */
export class InvoicePayments {
  private readonly payments = new Map<string, Payment>();

  async pay(given: Invoice, steps: PaymentSteps): Promise<PaymentResult> {
    this.forgetOld();
    const payment = this.payments.get(given.id) ?? { invoice: given, isUncertain: false, touched: 0 };
    if (payment.running) return { status: EPaymentSheetStatus.Canceled, invoice: payment.invoice };

    payment.invoice = this.latest(given);
    this.payments.set(given.id, payment);
    payment.running = delayRestart(attempt(payment, steps));
    try {
      const status = await payment.running;
      const paidBy = isPaid(payment.invoice) ? getPaidBy(payment, steps) : undefined;
      return { status, invoice: payment.invoice, paidBy };
    } finally {
      payment.running = undefined;
      payment.touched = Date.now();
    }
  }

  /** The invoice, or what a payment has made of it since. */
  latest(given: Invoice): Invoice {
    const known = this.payments.get(given.id)?.invoice;
    return known && getProgress(known) > getProgress(given) ? known : given;
  }

  /** Until nobody is paying it any more. */
  async waitForPayment(invoiceId: string) {
    await this.payments.get(invoiceId)?.running?.catch(() => {
      // Whoever pays is told.
    });
  }

  /** The invoice as it is when nobody is paying it any more. Fails where that can't be told yet. */
  async findOutcome(given: Invoice, getInvoice: PaymentSteps['getInvoice']): Promise<Invoice> {
    const payment = this.payments.get(given.id);
    await this.waitForPayment(given.id);
    const captured = await findCapturedPayment(given.id);
    if (captured) throw new PaymentUncertainError(captured.paymentIntentId);
    return payment?.isUncertain ? getInvoice(given.id) : this.latest(given);
  }

  /** The invoice once it is sure that nobody has paid it or is about to; nothing if somebody has. */
  async findUnpaid(given: Invoice, getInvoice: PaymentSteps['getInvoice']): Promise<Invoice | undefined> {
    const invoice = await this.findOutcome(given, getInvoice);
    return isUnpaid(invoice) ? invoice : undefined;
  }

  /** No screen has old invoices as drafts any more, and the server takes no payment twice. A tablet runs for weeks. */
  private forgetOld() {
    for (const [id, { running, isUncertain, touched }] of this.payments) {
      if (!running && !isUncertain && Date.now() - touched > LONGEST_MEMORY_MS) this.payments.delete(id);
    }
  }
}

const LONGEST_MEMORY_MS = 60 * 60 * 1000;

export const invoicePayments = new InvoicePayments();

export interface PaymentSteps extends PaymentWay {
  getInvoice: (invoiceId: string) => Promise<Invoice>;
  settle: (captured: CapturedPayment) => Promise<Settlement>;
  /** Asked before money is taken, and not for what was taken already. */
  isStillWanted?: IsStillWanted;
  /** Hears of each state of the invoice, also of those before a failure. */
  onChange?: (invoice: Invoice) => void;
}

interface Payment {
  invoice: Invoice;
  running?: Promise<EPaymentSheetStatus>;
  isUncertain: boolean;
  /** Where this app has taken the money. */
  paidBy?: PaymentWay['by'];
  /** When it was tried last, in milliseconds since the epoch. */
  touched: number;
}

async function attempt(payment: Payment, steps: PaymentSteps) {
  const { by, isReader, finalize, collect, getInvoice, settle, isStillWanted, onChange } = steps;
  const { id } = payment.invoice;
  const hold = (invoice: Invoice) => {
    payment.invoice = invoice;
    onChange?.(invoice);
  };
  /** Receipts go by the invoice, whose own flag may call a reader's payment cash. */
  const holdPaid = (paidBy: PaymentWay['by'], invoice = payment.invoice) => {
    payment.paidBy = paidBy;
    hold({ ...invoice, status: EInvoiceStatus.Paid, paid_out_of_band: paidBy === 'cash' });
  };
  const askServer = async () => {
    payment.isUncertain = true;
    const invoice = await getInvoice(id).catch(cause => Promise.reject(new PaymentUncertainError(cause)));
    // What the reader has charged may still have to be settled, and has paid it all the same.
    if (isPaid(invoice) && (await findCapturedPayment(id))) holdPaid('card', invoice);
    else hold(invoice);
    payment.isUncertain = false;
  };
  const settleReader = async (captured: CapturedPayment) => {
    const settlement = await settle(captured);
    if (settlement.status === 'paid') holdPaid('card', settlement.invoice);
    if (settlement.status === 'given back') throw new PaymentGivenBackError();
    if (settlement.status === 'unsettled') throw new PaymentUncertainError(captured);
  };
  /** Only the answer may be lost, now or at the attempt before, and the customer is about to pay. */
  const findFinalized = async (failure: unknown) => {
    const invoice = await askAfterFailure(failure, async () => {
      const present = await getInvoice(id);
      return isFinalized(present) && present;
    });
    if (!invoice) throw failure;
    return invoice;
  };
  const takeMoney = async () => {
    if (finalize && !isFinalized(payment.invoice)) hold(await finalize(id).catch(findFinalized));
    if (isPaid(payment.invoice)) return EPaymentSheetStatus.Paid;
    const collected = await collect(payment.invoice, hold, isStillWanted);
    // The server may take a moment to hear of it.
    if (collected === EPaymentSheetStatus.Paid) holdPaid(by);
    return collected;
  };

  if (payment.isUncertain) await askServer();
  const captured = isPaid(payment.invoice) ? undefined : await findCapturedPayment(id);
  if (captured && !isReader) await settleReader(captured);
  if (!isReader && !isPaid(payment.invoice) && isStillWanted && !(await isStillWanted())) {
    if (by === 'cash') throw new CashNotWantedError();
    return EPaymentSheetStatus.Canceled;
  }
  const [outcome] = await Promise.allSettled([takeMoney()]);
  const status = outcome.status === 'fulfilled' ? outcome.value : EPaymentSheetStatus.Error;

  if (status === EPaymentSheetStatus.Error) {
    // The money may have been taken all the same, and only the answer lost. The server hears of it a little later.
    const isLost = outcome.status === 'rejected' && outcome.reason instanceof AnswerLostError;
    await askUntilDone(
      async () => {
        await askServer();
        return isPaid(payment.invoice);
      },
      isLost ? undefined : 1,
    );
    if (isPaid(payment.invoice)) return EPaymentSheetStatus.Paid;
  }
  if (outcome.status === 'rejected') throw outcome.reason;
  return status;
}

const isUnpaid = ({ status }: Invoice) => status === EInvoiceStatus.Draft || status === EInvoiceStatus.Open;
const isFinalized = (invoice: Invoice) => invoice.status === EInvoiceStatus.Open || isPaid(invoice);

function getPaidBy({ paidBy, invoice }: Payment, asked: PaymentWay) {
  if (paidBy || typeof invoice.paid_out_of_band !== 'boolean') return paidBy ?? asked.by;
  return invoice.paid_out_of_band ? 'cash' : 'card';
}

/** An invoice only moves forward. */
const getProgress = ({ status }: Invoice) =>
  [EInvoiceStatus.Draft, EInvoiceStatus.Open, EInvoiceStatus.Paid].indexOf(status as EInvoiceStatus);
