import { type Invoice, stringToNumber } from '@/common';
import { useBrandingContext } from '@/core';
import { findSurchargeInvoiceItem } from '@/features/checkout/invoices/invoiceLines';

/** What the invoice adds for paying by card. */
export function useSurchargeFromInvoice(invoice: Invoice | null | undefined) {
  const line = findSurchargeInvoiceItem(invoice);
  /** In cents. */
  const surchargeAmount = line?.amount ?? 0;
  return {
    surchargeAmount,
    surchargePercent: stringToNumber(line?.metadata.surcharge_percent) ?? 0,
    hasSurcharge: surchargeAmount > 0,
  };
}

/** Whether the tenant asks more for cards, and how much. */
export function useSurchargeConfiguration() {
  const { info } = useBrandingContext();
  return {
    enabled: info?.enable_surcharge_on_retail_card_transactions ?? false,
    percent: info?.card_surcharge_percent ?? 0,
  };
}
