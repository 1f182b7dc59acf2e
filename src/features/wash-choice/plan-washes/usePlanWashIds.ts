import type { MemberWashStatuses } from '@/features/checkout/wash-selection/MemberWashStatuses';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useProductsContext } from '@/features/products/ProductsContext';
import { listPlanWashes } from './listPlanWashes';

/** The site's washes that the member's plan pays for now. None once the free ones are used up. */
export function usePlanWashIds(
  memberPriceId: number | null | undefined,
  washTypes: WashTypeWithAddOns[] | null | undefined,
  { freeWashes }: MemberWashStatuses,
): number[] {
  const plan = useProductsContext().findPriceProduct(memberPriceId);
  return plan && washTypes && freeWashes.hasFreeWash ? listPlanWashes(plan, washTypes) : [];
}
