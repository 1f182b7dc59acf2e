import { ECashPaymentType, type Invoice, toCents } from '@/common';
import { InvoiceBusyError } from '@/features/checkout/invoices/InvoiceBusyError';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { invoicePayments } from '@/features/checkout/paying/invoicePayments';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import type { OnCashPayment } from './CounterContext';

/** Notes that cash was taken for an invoice, once, and gives the paid one. Its holder gets it too. */
export function useCashPayment(modifyInvoice: InvoiceHolder['modifyInvoice']) {
  const { payInvoiceExternally, getInvoiceById } = useInvoiceEndpoints();

  return async (
    invoice: Invoice,
    ...[cashReceived, change, cashDrawerId, cashDrawerOpeningEventId]: Parameters<OnCashPayment>
  ) => {
    const takeCash = (invoiceId: string) =>
      payInvoiceExternally(invoiceId, {
        type: ECashPaymentType.CashDrawer,
        data: { cashDrawerId, cashDrawerOpeningEventId },
        cashReceivedCents: toCents(cashReceived),
        changeReceivedCents: toCents(change),
      });

    await modifyInvoice(async () => {
      const { status, invoice: paid } = await invoicePayments.pay(invoice, {
        // The server finalizes a draft by the way.
        finalize: takeCash,
        collect: async ({ id }, hold) => {
          hold(await takeCash(id));
          return EPaymentSheetStatus.Paid;
        },
        getInvoice: getInvoiceById,
      });
      // Its card is still being charged.
      if (status !== EPaymentSheetStatus.Paid) throw new InvoiceBusyError();
      return paid;
    });
    return invoicePayments.latest(invoice);
  };
}
