import { EStripeCouponDuration, toCurrency } from '@/common';
import { getIntervalStringForLabel } from '@/features/products/prices/intervalLabels';
import { getDiscountedTerm } from '@/features/products/prices/planDiscounts';
import type { RecurringPaymentDetails } from './RecurringPaymentDetails';

/** What the customer agrees to in the wallet's sheet. */
export function getBillingAgreement(details: RecurringPaymentDetails) {
  const { amountDue, intervalType, intervalCount, discount, preTaxAmount, accountCredits = 0, effectiveDate } = details;
  const interval = getIntervalStringForLabel(intervalType, intervalCount);
  const credits = toCurrency(accountCredits);
  const withoutCredits = toCurrency(amountDue + accountCredits);

  if (!discount && accountCredits && !effectiveDate) {
    return `Due to credits on your account you will be charged ${toCurrency(amountDue)} today. Going forward, your subscription will automatically renew at ${withoutCredits} every ${interval} until you cancel.`;
  }
  if (!isPromotion(details)) {
    return `Your subscription will automatically renew every ${interval} until you cancel.`;
  }

  const promotion = `You will be billed a promotional price of ${withoutCredits} ${getPromotionalPeriod(details)}`;
  const renewal = `${toCurrency(preTaxAmount)} plus tax every ${interval} until you cancel.`;
  return accountCredits
    ? `${promotion} minus your account credits of ${credits}. After that, your subscription will automatically renew at the ${renewal}`
    : `${promotion}. After that, your subscription will automatically renew at ${renewal}`;
}

/** Whether the price is a smaller one that ends. */
export const isPromotion = ({ discount }: RecurringPaymentDetails) =>
  !!discount && discount.coupon?.duration !== EStripeCouponDuration.Forever;

function getPromotionalPeriod({ discount, intervalType, intervalCount, effectiveDate }: RecurringPaymentDetails) {
  const { duration, duration_in_months: months } = discount?.coupon ?? {};
  if (duration === EStripeCouponDuration.Once) return forTheFirst(intervalType, intervalCount);
  // Of a membership that is there already some of the months may be over.
  if (duration !== EStripeCouponDuration.Repeating || !months || effectiveDate) return 'for the promotional period';
  const { type, count } = getDiscountedTerm(months, intervalType, intervalCount);
  return forTheFirst(type, count);
}

const forTheFirst: typeof getIntervalStringForLabel = (type, count) =>
  `for the first ${getIntervalStringForLabel(type, count)}`;
