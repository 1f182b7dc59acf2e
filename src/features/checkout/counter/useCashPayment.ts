import { ECashPaymentType, toCents } from '@/common';
import { ConnectionError } from '@/core';
import { InvoiceBusyError } from '@/features/checkout/invoices/InvoiceBusyError';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { AnswerLostError } from '@/features/checkout/paying/AnswerLostError';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import type { OnCashPayment } from './CounterContext';
import { PaidByCardError } from './PaidByCardError';

/** Notes that cash was taken for the invoice, once, and gives the paid one. */
export function useCashPayment(payBy: InvoiceHolder['payBy']) {
  const { payInvoiceExternally } = useInvoiceEndpoints();

  return async (...[cashReceived, change, cashDrawerId, cashDrawerOpeningEventId]: Parameters<OnCashPayment>) => {
    const { status, invoice, paidBy } = await payBy({
      by: 'cash',
      async collect({ id }, hold) {
        await unclaimedPurchases.note(id, { paidBy: 'cash' });
        hold(
          await payInvoiceExternally(id, {
            type: ECashPaymentType.CashDrawer,
            data: { cashDrawerId, cashDrawerOpeningEventId },
            cashReceivedCents: toCents(cashReceived),
            changeReceivedCents: toCents(change),
          }).catch(cause => Promise.reject(cause instanceof ConnectionError ? new AnswerLostError(cause) : cause)),
        );
        return EPaymentSheetStatus.Paid;
      },
    });
    // A card is still being charged for the invoice.
    if (status !== EPaymentSheetStatus.Paid) throw new InvoiceBusyError();
    if (paidBy === 'card') throw new PaidByCardError();
    return invoice;
  };
}
