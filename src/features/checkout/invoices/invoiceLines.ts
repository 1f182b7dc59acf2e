import { EProductCategory, GIFT_CARD_KEY, type Invoice, type InvoiceLineItem } from '@/common';

type Lines = { lines?: Invoice['lines'] | null } | null | undefined;

/** The line that a wash from the customer's wash wallet pays. Its discount is what the wash is worth. */
export function findStoredWashInvoiceItem(invoice: Lines): InvoiceLineItem | undefined {
  return invoice?.lines?.data.find(({ metadata }) => metadata.StoredWashSource);
}

export function findTipInvoiceItem(invoice: Lines): InvoiceLineItem | undefined {
  return findLines(invoice, EProductCategory.Tip)[0];
}

export function findSurchargeInvoiceItem(invoice: Lines): InvoiceLineItem | undefined {
  return findLines(invoice, EProductCategory.Surcharge)[0];
}

/** One for each gift card, with a negative amount. */
export function findAllGiftCardLineItems(invoice: Lines): InvoiceLineItem[] {
  return findLines(invoice, EProductCategory.GiftCard);
}

export function findGiftCardLineItemByGiftCardId(
  giftCardId: number | string,
  invoice: Lines,
): InvoiceLineItem | undefined {
  return invoice?.lines?.data.find(({ metadata }) => metadata[GIFT_CARD_KEY] === String(giftCardId));
}

/** In cents. */
export function sumAmounts(entries: { amount?: number | null }[] | null | undefined) {
  return entries?.reduce((total, { amount }) => total + (amount ?? 0), 0) ?? 0;
}

function findLines(invoice: Lines, type: EProductCategory) {
  return invoice?.lines?.data.filter(({ metadata }) => metadata.Type === type) ?? [];
}
