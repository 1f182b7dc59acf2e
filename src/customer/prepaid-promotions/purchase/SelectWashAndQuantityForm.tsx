import { getWashPromotionCostData } from '@/common';
import type { WashPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { PrepaidWashType, SelectionItem } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';
import { SelectionForm } from './SelectionForm';
import { useWashTypeAndQuantityForm } from './useWashTypeAndQuantityForm';

interface SelectWashAndQuantityFormProps {
  selectedPromotion: WashPromotion;
  washTypes: SelectionItem<PrepaidWashType>[];
}

export function SelectWashAndQuantityForm({ selectedPromotion, washTypes }: SelectWashAndQuantityFormProps) {
  const { washTypeAndQuantityDetail: held } = usePrepaidPromotionPurchaseContext();
  const { handleSubmit } = useWashTypeAndQuantityForm();
  const getPriceData = (wash_type: PrepaidWashType, promotionQuantity: number) =>
    getWashPromotionCostData(promotionQuantity, wash_type, selectedPromotion);

  return (
    <SelectionForm
      promotion={selectedPromotion}
      name="wash_type"
      label="Select a wash"
      options={washTypes}
      held={held && { key: held.wash_type.id, promotionQuantity: held.promotionQuantity }}
      getPrice={(wash_type, promotionQuantity) => getPriceData(wash_type, promotionQuantity)?.discountedPrice}
      onSubmit={(wash_type, promotionQuantity) =>
        handleSubmit({ promotionQuantity, wash_type, priceData: getPriceData(wash_type, promotionQuantity) })
      }
    />
  );
}
