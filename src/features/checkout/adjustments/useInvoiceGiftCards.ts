import type { GiftCardData } from '@/common';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import { useGiftCard } from './useGiftCard';

/** The gift cards on the held invoice, and what a checkout's cards do to put them on it and take them off. */
export function useInvoiceGiftCards(holder: Pick<InvoiceHolder, 'modifyInvoice' | 'invoice'>) {
  const { applyGiftCardToInvoice, removeGiftCardFromInvoice, appliedGiftCardStates } = useGiftCard(holder);
  const invoiceId = holder.invoice?.id;

  return {
    appliedGiftCardStates,
    async handleApplyGiftCardToInvoice(giftCardData: GiftCardData) {
      if (!invoiceId) throw new Error('Cannot apply gift card to invoice that does not exist');
      await applyGiftCardToInvoice({ giftCardData, invoiceId });
    },
    async handleRemoveGiftCardFromInvoice(giftCardData: GiftCardData) {
      if (!invoiceId) throw new Error('Cannot remove gift card from invoice that does not exist');
      await removeGiftCardFromInvoice({ giftCardData, invoiceId });
    },
  };
}
