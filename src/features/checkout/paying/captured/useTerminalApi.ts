import { EEndpointType, type Invoice } from '@/common';
import { type ApiOptions, useApi } from '@/core';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';

/** What the platform does with the payments of card readers. */
export function useTerminalApi() {
  const { post } = useApi(EEndpointType.User, 'billing');

  return {
    /** Ends the invoice with the money that the reader has taken. */
    finalizeTerminalInvoice: (invoiceId: string, paymentIntentId: string, options?: ApiOptions) =>
      post<FinalizedTerminalInvoice | undefined>('finalize-terminal-invoice', { invoiceId, paymentIntentId }, options),
    /** For a card that the reader saves. */
    getTerminalSetupIntent: () => post<{ secret?: string } | undefined>('get-terminal-setup-intent'),
  };
}

export interface FinalizedTerminalInvoice {
  /** As the payment provider's server describes it. */
  paymentIntent?: { latest_charge?: string | TerminalCharge | null } | null;
  invoice: Invoice;
}

interface TerminalCharge {
  receipt_url?: string | null;
  payment_method_details?: { card_present?: PaymentCard | null; card?: PaymentCard | null } | null;
}
