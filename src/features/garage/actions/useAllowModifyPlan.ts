import { isPrepaidTermPlanChangeRestricted } from '@/common';
import type { StripeSubscription } from '@/core';
import { useProductsContext } from '@/features/products/ProductsContext';

export interface MemberRights {
  selectedSubscription: StripeSubscription | null | undefined;
  isPrimaryAccountHolder?: boolean;
  isFleet?: boolean;
  isFleetPayPerWash?: boolean;
  isChargePerVehicleSingle?: boolean;
  memberPriceId: number | null | undefined;
}

/** Whether there is another plan that the member may change to. */
export function useAllowModifyPlan({
  selectedSubscription,
  isPrimaryAccountHolder = false,
  isFleet = false,
  isFleetPayPerWash = false,
  isChargePerVehicleSingle = false,
  memberPriceId,
}: MemberRights) {
  const { findPriceById, priceIdToProductIdMap, productsForCurrentUser = [] } = useProductsContext();

  if (!memberPriceId || isPrepaidTermPlanChangeRestricted(findPriceById(memberPriceId))) return false;
  // The server changes no plan that is for a single car of an account.
  if (isChargePerVehicleSingle) return false;
  if (!isPrimaryAccountHolder || isFleet || isFleetPayPerWash || endsWithPeriod(selectedSubscription)) return false;

  const [first, ...others] = productsForCurrentUser;
  if (!first) return false;
  return others.length > 0 || priceIdToProductIdMap[memberPriceId] !== first.id;
}

function endsWithPeriod(subscription: StripeSubscription | null | undefined) {
  return Boolean(subscription?.cancel_at && subscription.cancel_at <= subscription.current_period_end);
}
