import { calculatePosMigrationNextBillingDate, startOfDayLocal, toDisplayDate, toDollars } from '@/common';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import type { ProductPrice } from '@/features/products/Product';
import { useProductsContext } from '@/features/products/ProductsContext';

/** What a plan of the earlier system becomes on the platform. */
export function useMigrationMembershipProductPrice({ plan }: { plan: PosPlan }) {
  const { findPriceById, getPlanNameByPriceId } = useProductsContext();
  return { price: findPriceById(plan.zud_price_id), planName: getPlanNameByPriceId(plan.zud_price_id) };
}

interface BilledPlan {
  plan: Pick<PosPlan, 'next_billing_date' | 'is_prepaid_plan'>;
  membershipProductPrice?: ProductPrice;
}

/** The moment, in milliseconds, from which on the platform bills the plan. One that is prepaid ends then. */
export function useMigrationMembershipBillingCycleAnchor({ plan, membershipProductPrice }: BilledPlan) {
  if (!plan.next_billing_date) return undefined;
  const day = toCalendarDay(plan.next_billing_date);
  if (plan.is_prepaid_plan) return day.getTime();
  if (!membershipProductPrice) return undefined;

  const today = startOfDayLocal(Date.now());
  const next = calculatePosMigrationNextBillingDate(day, membershipProductPrice, today.getTime());
  // What is due today is so until the day ends, and the payment provider begins nothing in the past.
  return next && Math.max(next.getTime(), today.setHours(23, 59, 59, 0));
}

export function useMigrationMembershipFoundBillingCycleAnchorDateString(anchor: { billingCycleAnchor?: number }) {
  const { billingCycleAnchor } = anchor;
  return { billingCycleAnchorDateString: billingCycleAnchor ? toDisplayDate(billingCycleAnchor) : 'Unknown' };
}

export function useMigrationMembershipFoundPriceAmount({ price }: { price?: number | null }) {
  return { priceAmount: price ? toDollars(price) : 'Unknown' };
}

/** Noon of that day: midnight in another time zone, or before a change of the clock, would be the day before. */
function toCalendarDay(date: string) {
  return new Date(`${date.slice(0, 'YYYY-MM-DD'.length)}T12:00`);
}
