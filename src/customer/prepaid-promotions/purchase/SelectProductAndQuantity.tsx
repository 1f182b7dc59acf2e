import { EPrepaidPromotionType } from '@/common';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudLoadingIndicator } from '@/ui';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';
import { SelectPlanAndQuantityForm } from './SelectPlanAndQuantityForm';
import { SelectWashAndQuantityForm } from './SelectWashAndQuantityForm';

/** What the promotion is bought for, and how often. */
export function SelectProductAndQuantity() {
  const { loading, retry, promotionType, selectedWashPromotion, selectedPlanPromotion, washTypes, plans } =
    usePrepaidPromotionPurchaseContext();

  if (loading) return <ZudLoadingIndicator size="lg" />;
  if (retry) return <SomethingWentWrongScreen retry={retry} />;
  if (promotionType === EPrepaidPromotionType.Wash && selectedWashPromotion && washTypes) {
    return <SelectWashAndQuantityForm selectedPromotion={selectedWashPromotion} washTypes={washTypes} />;
  }
  if (promotionType === EPrepaidPromotionType.Plan && selectedPlanPromotion && plans) {
    return <SelectPlanAndQuantityForm selectedPromotion={selectedPlanPromotion} plans={plans} />;
  }
  return (
    <SomethingWentWrongScreen customText="You must select a promotion before selecting a product and quantity. Go back to the previous step" />
  );
}
