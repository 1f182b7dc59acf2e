import type { Invoice } from '@/common';
import { findStoredWashInvoiceItem } from '@/features/checkout/invoices/invoiceLines';
import { type StoredWashChange, useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';

export function useStoredWashInvoiceHelpers() {
  const { applyStoredWashToInvoice } = useInvoiceEndpoints();

  return {
    updateInvoice: (invoice: Invoice, change: StoredWashChange) =>
      applyStoredWashToInvoice({ ...change, invoiceID: invoice.id }),
    findStoredWashInvoiceItem,
    getIsStoredWashAppliedToInvoice: (invoice: Invoice | null | undefined) => !!findStoredWashInvoiceItem(invoice),
  };
}
