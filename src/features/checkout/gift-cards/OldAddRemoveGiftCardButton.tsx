import type { GiftCardData } from '@/common';
import type { AppliedGiftCardState } from '@/features/checkout/invoices/AppliedGiftCardState';
import { ApplyLink } from '@/features/checkout/price-rows/ApplyLink';
import { EkPriceRowCustom } from '@/features/checkout/price-rows/EkPriceRow';
import { OldGiftCardPriceRow } from '@/features/checkout/price-rows/invoiceRows';

type OldAddRemoveGiftCardButtonProps = {
  appliedGiftCardState?: AppliedGiftCardState | null;
  addBottomMargin?: boolean;
  onApplyGiftCardClick: () => unknown;
  removeGiftCard: (card: GiftCardData) => unknown;
};

export function OldAddRemoveGiftCardButton({
  appliedGiftCardState,
  addBottomMargin = false,
  onApplyGiftCardClick,
  removeGiftCard,
}: OldAddRemoveGiftCardButtonProps) {
  return (
    <EkPriceRowCustom style={{ width: '100%', marginBottom: addBottomMargin ? 12 : 0 }}>
      {appliedGiftCardState ? (
        <OldGiftCardPriceRow
          bold
          amount={appliedGiftCardState.amount}
          code={appliedGiftCardState.giftCardData.giftCardCode}
          handleRemove={() => removeGiftCard(appliedGiftCardState.giftCardData)}
        />
      ) : (
        <ApplyLink label="Apply gift card" onPress={onApplyGiftCardClick} />
      )}
    </EkPriceRowCustom>
  );
}
