import type { Invoice } from '@/common';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { Site } from '@/features/locations/Site';
import { invoicePayments } from './invoicePayments';
import type { PaymentSheetParams } from './PaymentSheetResult';
import { usePaymentSheet } from './usePaymentSheet';

interface InvoicePayment {
  invoice: Invoice;
  paymentSheetParams?: PaymentSheetParams;
  /** The site that sells, where it isn't the one where the user is. */
  overrideLocation?: Site | null;
  /** Hears of each state of the invoice, also of those before a failure. */
  onChange?: (invoice: Invoice) => void;
}

export function usePaymentIntents() {
  const { finalizeInvoice, getInvoiceById } = useInvoiceEndpoints();
  const collect = usePaymentSheet();

  /** Finalizes the invoice and lets the customer pay what is due. One that is paid is never paid again. */
  const payInvoiceWithPaymentSheet = ({ invoice, paymentSheetParams, overrideLocation, onChange }: InvoicePayment) =>
    invoicePayments.pay(invoice, {
      finalize: invoiceId => finalizeInvoice(invoiceId, overrideLocation),
      collect: finalized => collect(finalized, paymentSheetParams),
      getInvoice: getInvoiceById,
      onChange,
    });

  return { payInvoiceWithPaymentSheet };
}
