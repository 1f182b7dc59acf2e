import type { Invoice } from '@/common';
import {
  findAllGiftCardLineItems,
  findGiftCardLineItemByGiftCardId,
  findStoredWashInvoiceItem,
  findSurchargeInvoiceItem,
  findTipInvoiceItem,
  sumAmounts,
} from '@/features/checkout/invoices/invoiceLines';

/** The figures of a total, in cents. */
export interface TotalCardData {
  /** The price of what is bought, before all discounts. */
  subtotal: number;
  /** What the stored wash pays. */
  storedWashPromotionDiscount: number;
  /** All other discounts on the invoice. */
  couponAppliedDiscounts: number;
  tipAmount: number;
  /** From here on gift cards haven't been taken off. */
  preTaxAmount: number;
  tax: number;
  total: number;
  /** Below 0 for wallet credit that is used up, above 0 for a debt that is added. */
  invoiceAppliedCredits: number;
  amountDue: number;
}

/** @param discounts What the server had taken off, in cents, before it made the invoice. Below 0 there is none. */
export function useTotalCardData(invoice: Invoice | null | undefined, discounts?: number | null): TotalCardData {
  const giftCards = invoice ? findTotalGiftCardAppliedAmount(invoice) : 0;
  const allDiscounts = sumAmounts(invoice?.total_discount_amounts);
  const storedWashPromotionDiscount = sumAmounts(findStoredWashInvoiceItem(invoice)?.discount_amounts);
  const tipAmount = findTipInvoiceItem(invoice)?.amount ?? 0;
  const surcharge = findSurchargeInvoiceItem(invoice)?.amount ?? 0;

  const total = invoice?.total ?? 0;
  const preTaxAmount = (invoice?.total_excluding_tax ?? 0) + giftCards;
  const balanceChange = (invoice?.starting_balance ?? 0) - (invoice?.ending_balance ?? 0);

  return {
    // Worked out from below: the provider's own subtotal lacks some of the discounts, and the rows have to add up.
    subtotal: preTaxAmount - tipAmount - surcharge + allDiscounts + Math.max(discounts ?? 0, 0),
    storedWashPromotionDiscount,
    couponAppliedDiscounts: allDiscounts - storedWashPromotionDiscount,
    tipAmount,
    preTaxAmount,
    tax: invoice?.tax ?? 0,
    total: total + giftCards,
    // A credit never pays more than there is to pay. "0 -" and not "-": a total of 0 would show as "-$0.00".
    invoiceAppliedCredits: Math.max(balanceChange, 0 - total),
    amountDue: invoice?.amount_due ?? 0,
  };
}

/** What all gift cards pay of the invoice, in cents. */
export function findTotalGiftCardAppliedAmount(invoice: Invoice): number {
  return Math.abs(sumAmounts(findAllGiftCardLineItems(invoice)));
}

/** What one gift card pays of the invoice, in cents. */
export function findAppliedGiftCardAmount(giftCardId: number | string, invoice: Invoice): number {
  return Math.abs(findGiftCardLineItemByGiftCardId(giftCardId, invoice)?.amount ?? 0);
}
