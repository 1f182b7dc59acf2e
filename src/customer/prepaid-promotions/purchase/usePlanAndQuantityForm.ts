import type { PromotionCost } from '@/common';
import { useModal } from '@/core';
import type { Product } from '@/features/products/Product';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';
import { NO_PROMOTION_SELECTED } from './useWashTypeAndQuantityForm';

interface PlanAndQuantity {
  promotionQuantity: number;
  plan: Product;
  priceData?: PromotionCost;
}

export function usePlanAndQuantityForm() {
  const { selectedPlanPromotion, handleSelectPlanAndQuantity } = usePrepaidPromotionPurchaseContext();
  const { showError } = useModal();

  return {
    handleSubmit({ promotionQuantity, plan, priceData }: PlanAndQuantity) {
      if (!selectedPlanPromotion) return showError(NO_PROMOTION_SELECTED);
      handleSelectPlanAndQuantity({
        plan,
        promotionQuantity,
        price: priceData?.discountedPrice ?? 0,
        originalPrice: priceData?.originalPrice ?? 0,
      });
    },
  };
}
