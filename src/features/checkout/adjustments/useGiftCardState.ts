import { getGiftCardDataFromMetadata, type Invoice } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import { findAllGiftCardLineItems } from '@/features/checkout/invoices/invoiceLines';

/** The gift cards on an invoice, in the order in which they pay. */
export function useGiftCardState(invoice: Invoice | null | undefined): AppliedGiftCardState[] {
  return findAllGiftCardLineItems(invoice).map(({ metadata, amount }) => ({
    giftCardData: getGiftCardDataFromMetadata(metadata),
    amount: Math.abs(amount),
  }));
}
