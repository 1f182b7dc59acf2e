import { getNumberOfWashesTotal, type PromotionCost } from '@/common';
import { useModal } from '@/core';
import type { PrepaidWashType } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';

interface WashTypeAndQuantity {
  promotionQuantity: number;
  wash_type: PrepaidWashType;
  priceData?: PromotionCost;
}

export function useWashTypeAndQuantityForm() {
  const { selectedWashPromotion, handleSelectWashAndQuantity } = usePrepaidPromotionPurchaseContext();
  const { showError } = useModal();

  return {
    handleSubmit({ promotionQuantity, wash_type, priceData }: WashTypeAndQuantity) {
      if (!selectedWashPromotion) return showError(NO_PROMOTION_SELECTED);
      handleSelectWashAndQuantity({
        washQuantity: getNumberOfWashesTotal(promotionQuantity, selectedWashPromotion),
        promotionQuantity,
        wash_type,
        price: priceData?.discountedPrice ?? 0,
        originalPrice: priceData?.originalPrice ?? 0,
      });
    },
  };
}

export const NO_PROMOTION_SELECTED = 'No promotion selected. Please go back and select a promotion first.';
