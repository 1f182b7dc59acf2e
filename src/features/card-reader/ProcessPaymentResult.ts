import type { Invoice } from '@/common';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { PaymentNotice } from '@/features/checkout/paying/PaymentNotice';
import type { EProcessPaymentStatus } from './EProcessPaymentStatus';

/** How a payment by card reader has ended. */
export interface ProcessPaymentResult {
  status: EProcessPaymentStatus;
  paymentIntentId?: string;
  receiptUrl?: string;
  /** The paid one. */
  finalizedInvoice?: Invoice;
  /** The card that was read. */
  paymentCard?: PaymentCard;
  /** Why the card was refused, as the payment provider names it. */
  code?: string;
  declineCode?: string;
  /** Where the card wasn't simply refused. */
  notice?: PaymentNotice;
}
