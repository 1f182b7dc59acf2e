import type { Invoice } from './Invoice';
import type { StripeMetadata } from './StripeMetadata';

export interface InvoiceMetadata {
  StoredWashSource: string | null;
  /** The coupon data applied to the invoice, as it was stored. */
  PromotionData: unknown;
}

export function parseInvoiceMetadata(invoice: Pick<Invoice, 'lines' | 'metadata'>): InvoiceMetadata {
  const promotionData =
    invoice.metadata?.PromotionData ||
    invoice.lines.data.find(line => line.metadata.PromotionData)?.metadata.PromotionData;

  try {
    return {
      StoredWashSource: invoice.metadata?.StoredWashSource ?? null,
      PromotionData: promotionData ? JSON.parse(promotionData) : null,
    };
  } catch {
    return { StoredWashSource: null, PromotionData: null };
  }
}

export function createInvoiceMetadata(promotionData: unknown, storedWashSource: string | undefined): StripeMetadata {
  return { PromotionData: JSON.stringify(promotionData), StoredWashSource: storedWashSource };
}

export function getInvoiceCouponMetadata(invoice: Pick<Invoice, 'lines' | 'metadata'> | null | undefined): unknown {
  return invoice ? parseInvoiceMetadata(invoice).PromotionData : undefined;
}
