import { useNavigation } from '@react-navigation/native';
import { EConfigurableText, EGiftCardPurchaseType } from '@/common';
import { useConfigurableText } from '@/core';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { ZudButtonWide, ZudScrollContainer, ZudTabletSpacingContainer } from '@/ui';
import { EAttendantGiftCardScreens } from './EAttendantGiftCardScreens';

export function GiftCardHomeScreenAttendantApp() {
  const { navigate } = useNavigation<{ navigate: (screen: EAttendantGiftCardScreens) => void }>();
  const { resetPurchaseSelections, goToSelectPromotionScreen } = useGiftCardPurchaseContext();
  const text = useConfigurableText();

  /** Nothing of a sale that was given up goes into this one. */
  const sell = (purchaseType: EGiftCardPurchaseType, goOn: () => void) => () => {
    resetPurchaseSelections({ purchaseType });
    goOn();
  };

  return (
    <ZudScrollContainer>
      <ZudTabletSpacingContainer padding={4} gap={4}>
        <ZudButtonWide
          label={text(EConfigurableText.AmGiftCardPhysicalPurchaseButton, 'Activate New Physical Gift Card')}
          onPress={sell(EGiftCardPurchaseType.Physical, () => navigate(EAttendantGiftCardScreens.Purchase))}
        />
        <ZudButtonWide
          label={text(EConfigurableText.AmGiftCardDigitalPurchaseButton, 'Purchase Digital Gift Card')}
          onPress={sell(EGiftCardPurchaseType.Digital, goToSelectPromotionScreen)}
        />
        <ZudButtonWide
          label={text(EConfigurableText.AmGiftCardReloadButton, 'Reload Existing Gift Card')}
          onPress={sell(EGiftCardPurchaseType.Reload, goToSelectPromotionScreen)}
        />
        <ZudButtonWide
          label="Check Gift Card Balance"
          onPress={() => navigate(EAttendantGiftCardScreens.CheckBalance)}
        />
      </ZudTabletSpacingContainer>
    </ZudScrollContainer>
  );
}
