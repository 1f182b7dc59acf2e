import type { Product } from '@/features/products/Product';
import type { WashTypePlanConversionMapping } from './useGetWashTypePlanConversionMappings';

/** The plans for whoever wants a certain wash, with those that extend them. A wash that leads to none leaves them all. */
export function selectConvertingPlans(plans: Product[], mappings: WashTypePlanConversionMapping[]) {
  if (!mappings.length) return plans;
  const ids = mappings.map(({ product_id }) => product_id);
  return plans.filter(
    ({ id, basePlanMappings }) =>
      ids.includes(id) || basePlanMappings.some(({ base_plan_id }) => ids.includes(base_plan_id)),
  );
}
