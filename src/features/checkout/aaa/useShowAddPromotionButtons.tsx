import { use } from 'react';
import { BottomSheetContext } from '@/ui';
import { AddPromotionButtons, type AddPromotionButtonsProps } from './AddPromotionButtons';
import { useAaaAllowDiscount } from './useAaaAllowDiscount';

/** Offers the choice between a promo code and a motor club membership, where there is one. */
export function useShowAddPromotionButtons({
  handleAddPromoCodeClick,
  handleAddAaaMembershipNumberClick,
  isWash,
}: AddPromotionButtonsProps & { isWash: boolean }) {
  const { setContentAndOpenModal, closeBottomSheetModal } = use(BottomSheetContext);
  const { allowAaaDiscount, allowAaaDiscountLoading } = useAaaAllowDiscount({ isWash });

  const closeThen = (choose: () => void) => () => {
    closeBottomSheetModal();
    choose();
  };
  const addPromoCode = closeThen(handleAddPromoCodeClick);

  return {
    showAddPromotionButtonsLoading: allowAaaDiscountLoading,
    showAddPromotionButtons() {
      if (!allowAaaDiscount) return addPromoCode();
      setContentAndOpenModal(
        <AddPromotionButtons
          handleAddPromoCodeClick={addPromoCode}
          handleAddAaaMembershipNumberClick={closeThen(handleAddAaaMembershipNumberClick)}
        />,
      );
    },
  };
}
