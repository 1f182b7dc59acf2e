import { getPlanPromotionCostData } from '@/common';
import type { PlanPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { SelectionItem } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import type { Product } from '@/features/products/Product';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';
import { SelectionForm } from './SelectionForm';
import { usePlanAndQuantityForm } from './usePlanAndQuantityForm';

interface SelectPlanAndQuantityFormProps {
  selectedPromotion: PlanPromotion;
  plans: SelectionItem<Product>[];
}

export function SelectPlanAndQuantityForm({ selectedPromotion, plans }: SelectPlanAndQuantityFormProps) {
  const { planAndQuantityDetail: held, priceGroupId } = usePrepaidPromotionPurchaseContext();
  const { handleSubmit } = usePlanAndQuantityForm();

  if (!plans.length) return <SomethingWentWrongScreen customText="This promotion is not available at your location." />;
  return (
    <SelectionForm
      promotion={selectedPromotion}
      name="plan"
      label="Select a plan"
      options={plans}
      held={held && { key: held.plan.id, promotionQuantity: held.promotionQuantity }}
      // The fixed price holds whether or not there is a regular one to compare it with.
      getPrice={(_, quantity) => (selectedPromotion.fixed_price_purchase_amount_in_cents * quantity) / 100}
      onSubmit={(plan, promotionQuantity) =>
        handleSubmit({
          promotionQuantity,
          plan,
          priceData: getPlanPromotionCostData(promotionQuantity, plan, selectedPromotion, priceGroupId),
        })
      }
    />
  );
}
