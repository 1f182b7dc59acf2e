import type { Product } from '@/features/products/Product';
import type { PlanPromotion, WashPromotion } from './PrepaidPromotion';
import type { PrepaidWashType, SelectionItem } from './PrepaidPromotionContext';

/** The washes that a wash book can be bought for: all, unless it names some. */
export function selectWashTypes(
  washTypes: SelectionItem<PrepaidWashType>[],
  { prepaidWashPromotionWashTypes }: WashPromotion,
) {
  if (!prepaidWashPromotionWashTypes?.length) return washTypes;
  return washTypes.filter(({ value }) =>
    prepaidWashPromotionWashTypes.some(({ wash_type_id }) => wash_type_id === value.external_id__c),
  );
}

/** The plans that a promotion can be bought for: all, unless it names some. */
export function selectPlans(plans: SelectionItem<Product>[], { prepaidPlanPromotionPlans }: PlanPromotion) {
  if (!prepaidPlanPromotionPlans?.length) return plans;
  return plans.filter(({ value }) => prepaidPlanPromotionPlans.some(({ product_id }) => product_id === value.id));
}
