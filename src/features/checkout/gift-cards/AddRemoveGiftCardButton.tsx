import type { GiftCardData } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import { AddRemoveButton, type AdjustmentPlace } from '@/features/checkout/price-rows/AddRemoveButton';
import { GiftCardPriceRow } from '@/features/checkout/price-rows/adjustmentRows';

type AddRemoveGiftCardButtonProps = AdjustmentPlace & {
  appliedGiftCardState?: AppliedGiftCardState | null;
  onApplyGiftCardClick: () => unknown;
  removeGiftCard: (card: GiftCardData) => unknown;
};

export function AddRemoveGiftCardButton({
  appliedGiftCardState,
  onApplyGiftCardClick,
  removeGiftCard,
  ...place
}: AddRemoveGiftCardButtonProps) {
  return (
    <AddRemoveButton
      {...place}
      iconLeft="gift-outline"
      label="Apply gift card"
      onPress={onApplyGiftCardClick}
      renderRow={
        appliedGiftCardState &&
        (look => (
          <GiftCardPriceRow
            {...look}
            code={appliedGiftCardState.giftCardData.giftCardCode}
            amount={appliedGiftCardState.amount}
            handleRemove={() => removeGiftCard(appliedGiftCardState.giftCardData)}
          />
        ))
      }
    />
  );
}
