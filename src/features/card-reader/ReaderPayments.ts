import { type Invoice, isPaid } from '@/common';
import { delayRestart, wait } from '@/core';
import {
  type CapturedPayment,
  capturedPayments,
  findCapturedPayment,
} from '@/features/checkout/paying/captured/capturedPayments';
import {
  reportPaymentFailure,
  type Settlement,
  unansweredPayments,
} from '@/features/checkout/paying/captured/settleCapturedPayment';
import { PaymentGivenBackError } from '@/features/checkout/paying/PaymentGivenBackError';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import type { IsStillWanted } from '@/features/checkout/paying/PaymentWay';
import type { CardReaderHandle, NewReaderPayment, ReaderError, ReaderPayment } from '@/sdk/card-reader';
import { CardUnreadError } from './CardUnreadError';
import { EProcessPaymentStatus } from './EProcessPaymentStatus';
import type { ProcessPaymentResult } from './ProcessPaymentResult';
import { waitForCard } from './waitForCard';

export interface ReaderPaymentSteps {
  reader: CardReaderHandle;
  /** What the payment provider notes. Nothing away from a site, where nothing is sold. */
  metadata: NewReaderPayment['metadata'] | undefined;
  /** Whose invoice it is. */
  owner: Pick<CapturedPayment, 'userId' | 'accountId'>;
  settle: (payment: CapturedPayment) => Promise<Settlement>;
  /** The customer may have taken their time to find a card. */
  isStillWanted?: IsStillWanted;
}

/**
 * Takes the money for invoices with the one card reader, one at a time. A payment of the payment provider stays with its
 * invoice over all attempts, so that no card is charged twice. From just before the charge it counts as captured: that is
 * settled before anything else happens to the invoice.
 */
export class ReaderPayments {
  private kept?: KeptPayment;
  private running: Promise<unknown> = Promise.resolve();
  private cancellations = 0;

  /** Never fails: what went wrong is in the result. */
  pay(invoice: Invoice, steps: ReaderPaymentSteps): Promise<ProcessPaymentResult> {
    const isCanceled = this.watchForCancel();
    const attempt = this.running.then(() => this.attempt(invoice, steps, isCanceled));
    this.running = attempt;
    return delayRestart(attempt);
  }

  /** Gives a way to ask whether what begins now was canceled meanwhile. */
  watchForCancel() {
    const { cancellations } = this;
    return () => cancellations !== this.cancellations;
  }

  /** Ends the present attempt, and those that wait for it. A card that is being charged already is waited for. */
  async cancel({ cancelCollectPaymentMethod, cancelCollectSetupIntent }: CardReaderHandle) {
    this.cancellations += 1;
    await Promise.allSettled([cancelCollectSetupIntent(), cancelCollectPaymentMethod()]);
    await this.running;
  }

  private async attempt(
    invoice: Invoice,
    steps: ReaderPaymentSteps,
    isCanceled: () => boolean,
  ): Promise<ProcessPaymentResult> {
    if (isPaid(invoice)) return { status: EProcessPaymentStatus.InvoicePaid, finalizedInvoice: invoice };
    const captured = await findCapturedPayment(invoice.id);
    if (captured) return this.goOn(captured, steps);

    const { paymentIntent: payment, error } = await this.getPayment(invoice, steps);
    if (!payment?.id) return { ...fail(error), notice: new CardUnreadError() };
    this.kept = { invoiceId: invoice.id, payment, state: 'open' };
    if (isCanceled()) return CANCELED;

    const read = await attemptStep('COLLECT_PAYMENT_METHOD', () =>
      waitForCard(() => steps.reader.collectPaymentMethod(payment), isCanceled),
    );
    if (read.error?.reason === 'canceled' || isCanceled()) return CANCELED;
    if (!read.paymentIntent) {
      // Nothing was charged. It may be the payment that the reader can't use.
      this.kept.state = 'unwanted';
      return { ...fail(), notice: new CardUnreadError() };
    }
    if (steps.isStillWanted && !(await steps.isStillWanted())) return CANCELED;
    return this.charge(invoice.id, read.paymentIntent, steps);
  }

  /** The money was taken, or may have been: no other card is read for it. */
  private async goOn(captured: CapturedPayment, steps: ReaderPaymentSteps) {
    const { paymentIntentId, invoiceId } = captured;
    const payment = this.kept?.payment;
    if (payment?.id === paymentIntentId && unansweredPayments.has(paymentIntentId)) {
      return this.charge(invoiceId, payment, steps);
    }
    return describeSettlement(captured, await steps.settle(captured));
  }

  /** The payment that the invoice has, as long as it is for the right sum; else a new one. */
  private async getPayment({ id, amount_due: amount, currency, customer }: Invoice, steps: ReaderPaymentSteps) {
    const { reader, metadata } = steps;
    const { kept } = this;
    const isWanted = kept?.state === 'open' && kept.invoiceId === id && kept.payment.amount === amount;
    if (isWanted) return { paymentIntent: kept.payment };

    this.kept = undefined;
    if (kept && kept.state !== 'charged') {
      await cancelPayment(kept.payment, reader);
    }
    if (!metadata) return {};
    return attemptStep('CREATE_PAYMENT_INTENT', () =>
      reader.createPaymentIntent({
        amount,
        currency: currency ?? 'usd',
        customer: (typeof customer === 'string' ? customer : customer?.id) ?? undefined,
        metadata,
      }),
    );
  }

  private async charge(invoiceId: string, payment: ReaderPayment, { reader, owner, settle }: ReaderPaymentSteps) {
    const paymentIntentId = payment.id ?? '';
    const captured: CapturedPayment = { paymentIntentId, invoiceId, cents: payment.amount, ...owner };
    await capturedPayments.keep(captured);
    this.kept = { invoiceId, payment, state: 'charged' };

    const answer = await confirm(payment, reader);
    const { paymentIntent, error } = answer;
    if (paymentIntent?.status === 'succeeded') {
      this.kept = undefined;
      unansweredPayments.delete(paymentIntentId);
      return describeSettlement(captured, await settle(captured));
    }
    // The card was refused, and another one may pay.
    if (isRefused(answer)) {
      this.kept = error?.paymentIntent && { invoiceId, payment: error.paymentIntent, state: 'open' };
      unansweredPayments.delete(paymentIntentId);
      await capturedPayments.forget(paymentIntentId);
      return fail(error);
    }

    const canAskAgain = !unansweredPayments.has(paymentIntentId) && error?.reason !== 'not-confirmable';
    unansweredPayments.set(paymentIntentId, async () => {
      const cancellation = await cancelPayment(payment, reader);
      return cancellation.paymentIntent?.status === 'canceled';
    });
    // The next attempt does.
    if (canAskAgain) return { ...fail(), notice: new PaymentUncertainError(error) };
    return describeSettlement(captured, await settle(captured));
  }
}

interface KeptPayment {
  invoiceId: string;
  payment: ReaderPayment;
  /** What may have been charged is settled with its invoice, and no other card is read for it. */
  state: 'open' | 'unwanted' | 'charged';
}

/** Asks again where nothing was answered. However often it is asked for, the charge is made once. */
async function confirm(payment: ReaderPayment, reader: CardReaderHandle, tries = 3): Promise<Answer> {
  const answer = await attemptStep('CONFIRM_PAYMENT_INTENT', () => reader.confirmPaymentIntent(payment));
  const isTaken = answer.paymentIntent?.status === 'succeeded';
  if (isTaken || isRefused(answer) || answer.error?.reason === 'not-confirmable' || tries <= 1) return answer;
  await wait(1500);
  return confirm(payment, reader, tries - 1);
}

const isRefused = ({ error }: Answer) => error?.paymentIntent?.status === 'requiresPaymentMethod';

const CANCELED: ProcessPaymentResult = { status: EProcessPaymentStatus.Canceled };

const fail = ({ code, declineCode }: Partial<ReaderError> = {}): ProcessPaymentResult => ({
  status: EProcessPaymentStatus.Failed,
  code,
  declineCode,
});

type Answer = { paymentIntent?: ReaderPayment; error?: ReaderError };

const cancelPayment = (payment: ReaderPayment, reader: CardReaderHandle) =>
  attemptStep('CANCEL_PAYMENT_INTENT_ERROR', () => reader.cancelPaymentIntent(payment), 'CANCEL_PAYMENT_INTENT_ERROR');

/** Answers nothing where the library itself fails. */
async function attemptStep(
  step: string,
  work: () => Promise<Answer>,
  stepOfFailure = `${step}_ERROR`,
): Promise<Answer> {
  try {
    const answer = await work();
    const { error } = answer;
    if (error && error.reason !== 'canceled') reportPaymentFailure(new Error(`${error.code}: ${error.message}`), step);
    return answer;
  } catch (error) {
    reportPaymentFailure(error, stepOfFailure);
    return {};
  }
}

function describeSettlement({ paymentIntentId }: CapturedPayment, settlement: Settlement): ProcessPaymentResult {
  switch (settlement.status) {
    case 'paid': {
      const { invoice: finalizedInvoice, paymentCard, receiptUrl } = settlement;
      return { status: EProcessPaymentStatus.Success, paymentIntentId, finalizedInvoice, paymentCard, receiptUrl };
    }
    case 'not taken':
      return CANCELED;
    case 'given back':
      return { ...fail(), notice: new PaymentGivenBackError() };
    case 'unsettled':
      return { ...fail(), notice: new PaymentUncertainError(paymentIntentId) };
  }
}
