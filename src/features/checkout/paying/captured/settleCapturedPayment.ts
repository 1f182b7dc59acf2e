import { type Invoice, isPaid } from '@/common';
import { delayRestart, ErrorUtility, wait } from '@/core';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { type CapturedPayment, capturedPayments } from './capturedPayments';
import type { FinalizedTerminalInvoice } from './useTerminalApi';

/** What has become of the money that a card reader took, or may have taken. */
export type Settlement =
  | { status: 'paid'; invoice: Invoice; paymentCard?: PaymentCard; receiptUrl?: string }
  /** The card wasn't charged after all. */
  | { status: 'not taken' }
  | { status: 'given back' }
  /** Nobody knows yet what became of the money: the next attempt has to settle it. */
  | { status: 'unsettled' };

export interface SettlementSteps {
  /** Missing for a sale that was abandoned: nobody would hand over what is paid by that. */
  finalize?: () => Promise<FinalizedTerminalInvoice | undefined>;
  getInvoice: () => Promise<Invoice>;
  /** Nothing where the platform doesn't know. */
  getRefundedCents: () => Promise<number | undefined>;
  refund: () => Promise<unknown>;
}

/**
 * Payments whose confirmation was never answered, by their id. The function ends the payment, and tells whether that went
 * well: the payment provider refuses it where the money was taken.
 */
export const unansweredPayments = new Map<string, () => Promise<boolean>>();

const running = new Map<string, Promise<Settlement>>();

/** Ends the invoice with the money, or gives it back. It never fails, and runs once at a time for each payment. */
export function settleCapturedPayment(payment: CapturedPayment, steps: SettlementSteps): Promise<Settlement> {
  const { paymentIntentId } = payment;
  const present = running.get(paymentIntentId);
  if (present) return present;

  const settlement = delayRestart(settle(payment, steps)).finally(() => running.delete(paymentIntentId));
  running.set(paymentIntentId, settlement);
  return settlement;
}

async function settle(payment: CapturedPayment, steps: SettlementSteps): Promise<Settlement> {
  const settlement = await findOutcome(payment, steps);
  if (settlement.status !== 'unsettled') {
    unansweredPayments.delete(payment.paymentIntentId);
    if (settlement.status === 'paid') await unclaimedPurchases.note(payment.invoiceId, { paidBy: 'card' });
    await capturedPayments.forget(payment.paymentIntentId);
  }
  return settlement;
}

async function findOutcome(payment: CapturedPayment, steps: SettlementSteps): Promise<Settlement> {
  const { paymentIntentId, isRefundSent, cents } = payment;
  if (await unansweredPayments.get(paymentIntentId)?.()) return { status: 'not taken' };
  if (!isRefundSent) return (await finalize(steps)) ?? refund(payment, steps);

  // Perhaps only the answer to the refund was lost.
  const [refunded] = await Promise.allSettled([steps.getRefundedCents()]);
  if (refunded.status === 'rejected') return { status: 'unsettled' };
  if (refunded.value === undefined) return refund(payment, steps);
  if (refunded.value >= cents) return { status: 'given back' };
  // Perhaps the card was never charged. Each sale to come waits for this.
  return (await finalize(steps, 1)) ?? refund(payment, steps);
}

async function finalize(
  steps: SettlementSteps,
  attempts = steps.finalize ? ATTEMPTS : 1,
): Promise<Settlement | undefined> {
  for (let attempt = 1; attempt <= attempts; attempt += 1) {
    if (attempt > 1) await wait(PAUSE_MS);
    const [finalized] = await Promise.allSettled([steps.finalize?.()]);
    if (finalized.status === 'fulfilled' && finalized.value?.paymentIntent) return describePayment(finalized.value);

    // Perhaps only the answer was lost.
    const invoice = await steps.getInvoice().catch(() => undefined);
    if (invoice && isPaid(invoice)) return { status: 'paid', invoice };
    if (steps.finalize) {
      const cause = finalized.status === 'rejected' ? finalized.reason : 'The answer names no payment';
      reportPaymentFailure(cause, 'TRY_PAY_INVOICE_ERROR');
    }
  }
  return undefined;
}

const ATTEMPTS = 3;
const PAUSE_MS = 1500;

function describePayment({ paymentIntent, invoice }: FinalizedTerminalInvoice): Settlement {
  const charge = paymentIntent?.latest_charge;
  if (!charge || typeof charge === 'string') return { status: 'paid', invoice };
  const { card_present, card } = charge.payment_method_details ?? {};
  return {
    status: 'paid',
    invoice,
    paymentCard: card_present ?? card ?? undefined,
    receiptUrl: charge.receipt_url ?? undefined,
  };
}

async function refund(payment: CapturedPayment, steps: SettlementSteps): Promise<Settlement> {
  await capturedPayments.keep({ ...payment, isRefundSent: true });
  return steps.refund().then(
    (): Settlement => ({ status: 'given back' }),
    (error): Settlement => {
      reportPaymentFailure(error, 'CANCEL_PAYMENT_INTENT_ERROR');
      return { status: 'unsettled' };
    },
  );
}

/** All reports that may explain why a customer was charged twice carry one tag. */
export function reportPaymentFailure(error: unknown, step: string) {
  ErrorUtility.captureError(error, { tags: { zud_duplicate_charge: step } });
}
