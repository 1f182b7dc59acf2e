import type { Invoice } from '@/common';
import type { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';

/** A way to take the money for an invoice: the payment sheet, the card reader, cash. */
export interface PaymentWay {
  by: 'card' | 'cash';
  /**
   * Ends the changes of a draft. What credits cover is paid by that. Missing where the server does it by the way, when it
   * hears of the money.
   */
  finalize?: (invoiceId: string) => Promise<Invoice>;
  /**
   * The card reader settles by itself what it has taken for the invoice, and asks `isStillWanted` once it has the card. For
   * other ways both is done before.
   */
  isReader?: boolean;
  /**
   * Takes the money. `hold` is for the invoice that an answer brings. It fails with an `AnswerLostError` where nobody knows
   * whether the money was taken.
   */
  collect: (
    invoice: Invoice,
    hold: (changed: Invoice) => void,
    isStillWanted?: IsStillWanted,
  ) => Promise<EPaymentSheetStatus>;
}

/** Whether the money is to be taken after all. It never fails. */
export type IsStillWanted = () => Promise<boolean>;

export interface PaymentResult {
  status: EPaymentSheetStatus;
  /** As finalizing or the payment left it. */
  invoice: Invoice;
  /** How a paid one was paid. Not always in the way that was asked for: another may have been quicker. */
  paidBy?: PaymentWay['by'];
}
