import { EGiftCardPurchaseType } from '@/common';
import { EkLoadingScreen } from '@/core';
import type { GiftCardPromotion } from '@/features/gift-cards/GiftCardPromotion';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { useIsFocusedEffect } from '@/ui';
import { GiftCardSelectPromotion } from './GiftCardSelectPromotion';

/** The first step of a gift card sale. It is passed over when there is nothing to offer. */
export function GiftCardSelectPromotionScreenGlobal() {
  const { promotions, loading, retryPromotions, purchaseSelections, mergePurchaseSelections, ...host } =
    useGiftCardPurchaseContext();

  const goOn = (promotion?: GiftCardPromotion, replace = false) => {
    const { purchaseType } = purchaseSelections;
    if (purchaseType === EGiftCardPurchaseType.Reload) {
      if (!host.goToReloadScreen) throw new Error('goToReloadScreen not provided in useGiftCardPurchaseContext');
      host.goToReloadScreen(replace);
    } else if (promotion && purchaseType !== EGiftCardPurchaseType.Digital) {
      // Nobody is to get this card by e-mail, and its price is settled.
      host.goToPaymentScreen();
    } else {
      host.goToRecipientInfoScreen(replace);
    }
  };

  useIsFocusedEffect(() => {
    if (!loading && promotions?.length === 0) goOn(undefined, true);
  }, [loading]);

  if (loading) return <EkLoadingScreen loadingText="Loading promotions..." />;
  return (
    <GiftCardSelectPromotion
      promotions={promotions}
      loading={loading}
      retry={retryPromotions}
      selectPromotion={promotion => {
        mergePurchaseSelections({ promotion, giftAmount: undefined });
        goOn(promotion);
      }}
      skipSelectPromotion={() => {
        mergePurchaseSelections({ promotion: undefined });
        goOn();
      }}
    />
  );
}
