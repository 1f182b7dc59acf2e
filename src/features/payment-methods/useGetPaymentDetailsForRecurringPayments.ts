import { EIntervalType, type Invoice } from '@/common';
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

  const { amount_due, discount, total_excluding_tax, total_discount_amounts, starting_balance } = invoice ?? {};
  const discounts = (total_discount_amounts ?? []).reduce((sum, { amount }) => sum + (amount ?? 0), 0);
  return {
    amountDue: amount_due ?? unitAmount ?? 0,
    intervalType: selectedPrice.interval_type ?? EIntervalType.NONE,
    intervalCount: selectedPrice.interval_count,
    discount,
    preTaxAmount: (total_excluding_tax ?? unitAmount ?? 0) + discounts,
    accountCredits: starting_balance && starting_balance < 0 ? 0 - starting_balance : undefined,
    effectiveDate,
  };
}
