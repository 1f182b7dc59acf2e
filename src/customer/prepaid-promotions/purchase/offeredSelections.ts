import type { PlanPromotion, WashPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { PrepaidWashType, SelectionItem } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import type { Product } from '@/features/products/Product';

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

/** The plans that a promotion can be bought for: those that it names. */
export function selectPlans(plans: SelectionItem<Product>[], { prepaidPlanPromotionPlans }: PlanPromotion) {
  return plans.filter(({ value }) => prepaidPlanPromotionPlans?.some(({ product_id }) => product_id === value.id));
}
