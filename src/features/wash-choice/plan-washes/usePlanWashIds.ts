import type { MemberWashStatuses } from '@/features/checkout/wash-selection/MemberWashStatuses';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useProductsContext } from '@/features/products/ProductsContext';
import { findNamesake, listPlanWashes } from './listPlanWashes';
import { useGetWashTypePlanConversionMappings } from './useGetWashTypePlanConversionMappings';

/** The site's washes that the member's plan pays for now. None once the free ones are used up. */
export function usePlanWashIds(
  memberPriceId: number | null | undefined,
  washData: WashTypeWithAddOns[] | null | undefined,
  { freeWashes }: MemberWashStatuses,
): number[] {
  const plan = useProductsContext().findPriceProduct(memberPriceId);
  const washTypes = (freeWashes.hasFreeWash && washData) || [];
  const isUnclear = plan && !findNamesake(plan, washTypes);
  const { washTypePlanConversionMappings = [] } = useGetWashTypePlanConversionMappings(
    isUnclear ? washTypes.map(({ external_id__c }) => external_id__c) : [],
  );
  return plan ? listPlanWashes(plan, washTypes, washTypePlanConversionMappings) : [];
}
