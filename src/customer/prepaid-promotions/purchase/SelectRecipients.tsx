import { EPrepaidPromotionType } from '@/common';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { usePrepaidPromotionPurchaseContext } from './PrepaidPromotionPurchaseContext';
import { SelectRecipientsForm } from './SelectRecipientsForm';

/** Who gets what is bought. */
export function SelectRecipients() {
  const {
    promotionType = EPrepaidPromotionType.Plan,
    selectedWashPromotion,
    selectedPlanPromotion,
    productQuantity,
    handleSelectRecipients,
    handleCancelRecipients,
  } = usePrepaidPromotionPurchaseContext();
  const promotion = selectedWashPromotion ?? selectedPlanPromotion;

  if (!promotion || productQuantity <= 0) return <SomethingWentWrongScreen />;
  return (
    <SelectRecipientsForm
      promotion={promotion}
      promotionType={promotionType}
      productQuantity={productQuantity}
      onSubmit={handleSelectRecipients}
      onCancel={handleCancelRecipients}
    />
  );
}
