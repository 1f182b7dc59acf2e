import {
  calculateSubscriptionCheckoutSummaryFromInvoice,
  EIntervalType,
  EStripeCouponDuration,
  type Invoice,
} from '@/common';
import type { ProductPrice } from '@/features/products/Product';
import { getCouponDiscount } from '@/features/products/prices/planDiscounts';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';

interface RecurringPayment {
  selectedPrice: ProductPrice | null | undefined;
  /** The first payment. */
  invoice?: Invoice | null;
  /** Of the membership. Where there is an invoice, that one says it. */
  discount?: Invoice['discount'];
  /** What a whole period costs, in cents. Counts where there is no invoice, or one for a part of a period. */
  unitAmount?: number;
  /** In seconds since the epoch. */
  effectiveDate?: number;
}

/** What the payment sheet tells the customer of a membership that their card is to pay. */
export function useGetPaymentDetailsForRecurringPayments({
  selectedPrice,
  invoice,
  discount = invoice?.discount,
  unitAmount,
  effectiveDate,
}: RecurringPayment): RecurringPaymentDetails | undefined {
  if (!selectedPrice || (!invoice && !unitAmount)) return undefined;

  const { promoDiscount, appliedBalance, isProrated } = calculateSubscriptionCheckoutSummaryFromInvoice({
    invoice,
    referralDiscountInCents: 0,
  });
  const term = {
    intervalType: selectedPrice.interval_type ?? EIntervalType.NONE,
    intervalCount: selectedPrice.interval_count,
  };
  const isWholePeriod = !!invoice && !isProrated;
  if (!isWholePeriod && unitAmount) {
    const ends = invoice?.lines.data.map(({ period }) => period?.end ?? 0) ?? [];
    return {
      ...term,
      // What is paid for the rest of a period, if anything, is no price of every period.
      amountDue: Math.max(unitAmount - getLastingDiscount(discount, unitAmount), 0),
      preTaxAmount: unitAmount,
      effectiveDate: effectiveDate ?? (Math.max(0, ...ends) || undefined),
    };
  }

  return {
    ...term,
    // A debt is paid once, not with every period.
    amountDue: (invoice?.amount_due ?? 0) - Math.max(appliedBalance, 0),
    discount,
    preTaxAmount: (invoice?.total_excluding_tax ?? 0) + promoDiscount,
    // Not all that the wallet holds: with what is due it adds up to the price of a renewal.
    accountCredits: appliedBalance < 0 ? 0 - appliedBalance : undefined,
    effectiveDate,
  };
}

/** One that ends makes no smaller price of every period. */
function getLastingDiscount(discount: Invoice['discount'], unitAmount: number) {
  const { coupon } = discount ?? {};
  return coupon?.duration === EStripeCouponDuration.Forever ? getCouponDiscount(coupon, unitAmount) : 0;
}
