import { KeptList } from '@/core';

/** Money that a card reader takes, or may have taken, for an invoice that doesn't say so yet. */
export interface CapturedPayment {
  paymentIntentId: string;
  invoiceId: string;
  cents: number;
  /** Whose invoice it is, whomever staff serve by now. */
  userId: string;
  accountId: string;
  /** The money may have been given back already. */
  isRefundSent?: boolean;
}

/**
 * Kept from just before a card is charged until its invoice is paid or the money is given back. Until then nothing else
 * happens to the invoice.
 */
export const capturedPayments = new KeptList<CapturedPayment>(
  'CAPTURED_PAYMENTS',
  ({ paymentIntentId }) => paymentIntentId,
);

export const findCapturedPayment = async (invoiceId: string) =>
  (await capturedPayments.list()).find(payment => payment.invoiceId === invoiceId);
