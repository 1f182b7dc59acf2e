import type { Invoice } from '@/common';
import { findTipInvoiceItem } from '@/features/checkout/invoices/invoiceLines';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';

export function useTipInvoiceHelpers() {
  const { applyTipToInvoice, removeTipFromInvoice } = useInvoiceEndpoints();

  return {
    /** In cents. */
    addTipToInvoice: (invoice: Invoice, tipAmount: number) => applyTipToInvoice(invoice.id, tipAmount),
    deleteTipFromInvoice: (invoice: Invoice) => removeTipFromInvoice(invoice.id),
    findTipInvoiceItem,
    getIsTipAppliedToInvoice: (invoice: Invoice | null | undefined) => !!findTipInvoiceItem(invoice),
  };
}
