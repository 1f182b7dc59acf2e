import type { GiftCardData } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import { GiftCardPriceRow } from '@/features/checkout/price-rows/adjustmentRows';
import { PriceRowButton } from '@/features/checkout/price-rows/PriceRowButton';

type AddRemoveGiftCardButtonProps = {
  appliedGiftCardState?: AppliedGiftCardState | null;
  onApplyGiftCardClick: () => unknown;
  removeGiftCard: (card: GiftCardData) => unknown;
  loading: boolean;
  testID?: string;
  /** Whether it stands by itself, and not in a card with others. */
  soloButton?: boolean;
};

export function AddRemoveGiftCardButton({
  appliedGiftCardState,
  onApplyGiftCardClick,
  removeGiftCard,
  loading,
  testID,
  soloButton = false,
}: AddRemoveGiftCardButtonProps) {
  return appliedGiftCardState ? (
    <GiftCardPriceRow
      testID={testID}
      isCard={soloButton}
      loading={loading}
      colorType="primary"
      code={appliedGiftCardState.giftCardData.giftCardCode}
      amount={appliedGiftCardState.amount}
      handleRemove={() => removeGiftCard(appliedGiftCardState.giftCardData)}
    />
  ) : (
    <PriceRowButton
      testID={testID}
      soloButton={soloButton}
      loading={loading}
      disabled={loading}
      colorType="primary"
      iconLeft="gift-outline"
      label="Apply gift card"
      onPress={onApplyGiftCardClick}
    />
  );
}
