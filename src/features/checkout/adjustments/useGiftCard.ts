import { useModal } from '@/core';
import { InvoiceBusyError } from '@/features/checkout/invoices/InvoiceBusyError';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import { GIFT_CARD_ERROR, type GiftCardChange, useGiftCardApi } from './useGiftCardApi';
import { useGiftCardState } from './useGiftCardState';

/** Gift cards on the invoice of any checkout. */
export function useGiftCard({ modifyInvoice, invoice }: Pick<InvoiceHolder, 'modifyInvoice' | 'invoice'>) {
  const api = useGiftCardApi();
  const { showError } = useModal();

  return {
    appliedGiftCardStates: useGiftCardState(invoice),

    /** Fails with words for the customer. */
    applyGiftCardToInvoice: (change: GiftCardChange) =>
      modifyInvoice(async () => (await api.applyGiftCardToInvoice(change)).invoice).catch(error => {
        throw error instanceof InvoiceBusyError ? new Error(GIFT_CARD_ERROR, { cause: error }) : error;
      }),

    /** Shows its own failure. */
    removeGiftCardFromInvoice: (change: GiftCardChange) =>
      modifyInvoice(async () => (await api.removeGiftCardFromInvoice(change)).invoice).catch(error => {
        showError((error instanceof Error && error.message) || 'Error removing gift card from invoice');
      }),
  };
}
