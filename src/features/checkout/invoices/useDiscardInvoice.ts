import { EInvoiceStatus, type Invoice } from '@/common';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { useInvoiceEndpoints } from './useInvoiceEndpoints';

/**
 * Gives up invoices that nobody is going to pay. One that is paid, or may be, stays. A failure is reported and changes
 * nothing for the caller.
 */
export function useDiscardInvoice() {
  const { getInvoiceById, cleanupInvoice, deleteDraftInvoice, voidInvoice } = useInvoiceEndpoints();

  const discard = async (invoice: Invoice | null | undefined, giveUp: (unpaid: Invoice) => Promise<void>) => {
    if (!invoice) return;
    const unpaid = await invoicePayments.findUnpaid(invoice, getInvoiceById);
    if (unpaid) await giveUp(unpaid);
  };
  const ignoreFailure = () => {
    // The request has reported it.
  };

  return {
    /** For an invoice whose screen goes. */
    cleanUpInvoice: (invoice: Invoice | null | undefined) =>
      discard(invoice, ({ id }) => cleanupInvoice(id)).catch(ignoreFailure),
    /** For an invoice that another one replaces. */
    replaceInvoice: (invoice: Invoice | null | undefined) =>
      discard(invoice, ({ id, status }) =>
        status === EInvoiceStatus.Draft ? deleteDraftInvoice(id) : voidInvoice(id),
      ).catch(ignoreFailure),
  };
}
