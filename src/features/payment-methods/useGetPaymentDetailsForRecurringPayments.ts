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
  /** What a whole period costs, in cents. Counts where there is no invoice, or one for a part of a period. */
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

  const { promoDiscount, appliedBalance, isProrated } = calculateSubscriptionCheckoutSummaryFromInvoice({
    invoice,
    referralDiscountInCents: 0,
  });
  const term = {
    intervalType: selectedPrice.interval_type ?? EIntervalType.NONE,
    intervalCount: selectedPrice.interval_count,
  };
  const isWholePeriod = !!invoice && !isProrated;
  if (!isWholePeriod && unitAmount) return { ...term, ...describeRenewal(unitAmount, invoice, effectiveDate) };

  return {
    ...term,
    amountDue: invoice?.amount_due ?? 0,
    discount: invoice?.discount,
    preTaxAmount: (invoice?.total_excluding_tax ?? 0) + promoDiscount,
    // Not all that the wallet holds: with what is due it adds up to the price of a renewal.
    accountCredits: appliedBalance < 0 ? 0 - appliedBalance : undefined,
    effectiveDate,
  };
}

/** What is paid for the rest of a period, if anything, is no price of every period. */
function describeRenewal(unitAmount: number, restOfPeriod: Invoice | null | undefined, effectiveDate?: number) {
  const { coupon } = restOfPeriod?.discount ?? {};
  // One that counts once is used up by then.
  const discount = coupon && coupon.duration !== EStripeCouponDuration.Once ? getCouponDiscount(coupon, unitAmount) : 0;
  const ends = restOfPeriod?.lines.data.map(({ period }) => period?.end ?? 0) ?? [];
  return {
    amountDue: Math.max(unitAmount - discount, 0),
    discount: discount ? restOfPeriod?.discount : undefined,
    preTaxAmount: unitAmount,
    effectiveDate: effectiveDate ?? (Math.max(0, ...ends) || undefined),
  };
}
