import { calculateSubscriptionCheckoutSummaryFromInvoice, EIntervalType, type Invoice } from '@/common';
import type { ProductPrice } from '@/features/products/Product';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';

interface RecurringPayment {
  selectedPrice: ProductPrice | null | undefined;
  /** The first payment. */
  invoice?: Invoice | null;
  /** In cents. Where there is no invoice yet. */
  unitAmount?: number;
  /** In seconds since the epoch. */
  effectiveDate?: number;
}

/** What the payment sheet tells the customer of a membership that their card is to pay. */
export function useGetPaymentDetailsForRecurringPayments({
  selectedPrice,
  invoice,
  unitAmount,
  effectiveDate,
}: RecurringPayment): RecurringPaymentDetails | undefined {
  if (!selectedPrice || (!invoice && !unitAmount)) return undefined;

  const { promoDiscount, appliedBalance } = calculateSubscriptionCheckoutSummaryFromInvoice({
    invoice,
    referralDiscountInCents: 0,
  });
  return {
    amountDue: invoice?.amount_due ?? unitAmount ?? 0,
    intervalType: selectedPrice.interval_type ?? EIntervalType.NONE,
    intervalCount: selectedPrice.interval_count,
    discount: invoice?.discount,
    preTaxAmount: (invoice?.total_excluding_tax ?? unitAmount ?? 0) + promoDiscount,
    // Not all that the wallet holds: with what is due it adds up to the price of a renewal.
    accountCredits: appliedBalance < 0 ? 0 - appliedBalance : undefined,
    effectiveDate,
  };
}
