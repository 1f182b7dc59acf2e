import { useNavigation } from '@react-navigation/native';
import { EGiftCardPurchaseType } from '@/common';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { getGiftCardValue } from '@/features/gift-cards/purchase/giftCardAmounts';
import { useGiftCardInvoice } from '@/features/gift-cards/purchase/useGiftCardInvoice';

/** All that the last step of a gift card sale shows and does. */
export function useGiftCardReviewPayment() {
  const { getGiftCardPurchaseSuccessModalText, refreshWizard, onPurchaseComplete } = useGiftCardPurchaseContext();
  const { goBack } = useNavigation();
  const sale = useGiftCardInvoice();

  const { purchaseType, promotion, existingGiftCardData } = sale.purchaseSelections;
  const successText = getGiftCardPurchaseSuccessModalText(purchaseType);
  const value = getGiftCardValue(sale.purchaseSelections);

  return {
    ...sale,
    valueInDollars: value / 100,
    discountInDollars: promotion && (promotion.value_cents - promotion.purchase_price_cents) / 100,
    /** What a reloaded card is worth then. */
    reloadedBalanceInDollars:
      purchaseType === EGiftCardPurchaseType.Reload && existingGiftCardData
        ? (existingGiftCardData.balanceInCents + value) / 100
        : undefined,
    successDynamicTextHeaderKey: successText.headerKey,
    successDynamicTextBodyKey: successText.bodyKey,
    handleClose() {
      refreshWizard();
      onPurchaseComplete();
    },
    onCancel: goBack,
  };
}
