import type { Invoice } from '@/common';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import type { Site } from '@/features/locations/Site';
import { useSettlement } from './captured/useSettlement';
import { invoicePayments } from './invoicePayments';
import type { PaymentSheetParams } from './PaymentSheetParams';
import type { IsStillWanted, PaymentWay } from './PaymentWay';
import { usePaymentSheet } from './usePaymentSheet';

export interface InvoicePayment {
  invoice: Invoice;
  /** Hears of each state of the invoice, also of those before a failure. */
  onChange?: (invoice: Invoice) => void;
  isStillWanted?: IsStillWanted;
}

interface SheetPayment extends InvoicePayment {
  paymentSheetParams?: PaymentSheetParams;
  /** The site that sells, where it isn't the one where the user is. */
  overrideLocation?: Site | null;
}

export function usePaymentIntents() {
  const { finalizeInvoice, getInvoiceById } = useInvoiceEndpoints();
  const { settle } = useSettlement();
  const collect = usePaymentSheet();

  /** Takes what is due. An invoice that is paid is never paid again. */
  const payInvoice = ({ invoice, ...payment }: InvoicePayment, way: PaymentWay) =>
    invoicePayments.pay(invoice, { ...way, ...payment, getInvoice: getInvoiceById, settle });

  return {
    payInvoice,

    /** Finalizes the invoice and lets the customer pay what is due by card or wallet. */
    payInvoiceWithPaymentSheet: ({ paymentSheetParams, overrideLocation, ...payment }: SheetPayment) =>
      payInvoice(payment, {
        by: 'card',
        finalize: invoiceId => finalizeInvoice(invoiceId, overrideLocation),
        collect: finalized => collect(finalized, paymentSheetParams),
      }),
  };
}
