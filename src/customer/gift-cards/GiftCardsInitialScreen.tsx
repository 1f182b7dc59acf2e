import { View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useZudThemeContext } from '@/core';
import { useMenuConditions } from '@/customer/menu/useMenuConditions';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EGiftCardsScreens, type GiftCardsStep } from '@/customer/routes/GiftCardsParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGiftCardPurchaseContext } from '@/features/gift-cards/purchase/GiftCardPurchaseContext';
import { SalesDisabledScreen } from '@/features/support/SalesDisabledScreen';
import { BalanceCard } from '@/features/wallet/BalanceCard';
import { useWalletContext } from '@/features/wallet/WalletContext';
import {
  EkBrandImage,
  useGetDeviceType,
  useIsFocusedEffect,
  ZudButtonWide,
  ZudContainer,
  ZudScrollContainer,
  ZudTabletSpacingContainer,
  ZudText,
} from '@/ui';

/** What one can do with gift cards. */
export function GiftCardsInitialScreen() {
  const { refreshWalletBalance } = useWalletContext();
  const { siteAllows } = useMenuConditions();

  useIsFocusedEffect(() => {
    refreshWalletBalance();
  });

  if (!siteAllows('allow_gift_card_sales')) return <SalesDisabledScreen />;
  return (
    <View testID={TEST_IDS.GiftCardsInitialScreen_ScrollView_Ancestor} style={{ flex: 1, backgroundColor: 'white' }}>
      <ZudScrollContainer>
        <ZudTabletSpacingContainer testID={TEST_IDS.GiftCardsInitialScreen_View_Ancestor} padding={4} gap={6}>
          <Picture />
          <Texts />
          <Buttons />
          <Disclaimer />
        </ZudTabletSpacingContainer>
      </ZudScrollContainer>
    </View>
  );
}

function Picture() {
  const { images } = useZudThemeContext();
  const { height } = useGetDeviceType();
  const hasImage = !!images[EBrandingImage.GiftCards].uri;
  return (
    <View
      testID={TEST_IDS.GiftCardsInitialScreen_View_BrandImg}
      // A high picture would leave no room for the buttons.
      style={{ width: '100%', maxWidth: hasImage ? Math.min(320, height / 4) : 400, alignSelf: 'center' }}
    >
      {hasImage ? <EkBrandImage brandImage={EBrandingImage.GiftCards} /> : <BalanceCard />}
    </View>
  );
}

function Texts() {
  const text = useConfigurableText();
  return (
    <ZudContainer testID={TEST_IDS.GiftCardsInitialScreen_View_Txt} gap={2}>
      <ZudText.H5
        testID={TEST_IDS.GiftCardsInitialScreen_EkTextBold_HeaderDyn}
        role="heading"
        color="black"
        align="center"
      >
        {text(EConfigurableText.GiftCardHeader, 'Redeem or Send Gift CardS')}
      </ZudText.H5>
      <ZudText.BodySm testID={TEST_IDS.GiftCardsInitialScreen_EkText_BodyTextDyn} color="black" align="center">
        {text(
          EConfigurableText.GiftCardBody,
          'Gift cards can be used on monthly memberships or pay-per-wash services. Click below to send or redeem a gift card!',
        )}
      </ZudText.BodySm>
    </ZudContainer>
  );
}

function Buttons() {
  const text = useConfigurableText();
  const { info } = useBrandingContext();
  const navigation = useRootNavigation();
  const { goToSelectPromotionScreen } = useGiftCardPurchaseContext();
  const open = (screen: GiftCardsStep) => () => navigation.navigate(ERootScreens.GiftCards, { screen });

  return (
    <ZudContainer testID={TEST_IDS.GiftCardsInitialScreen_View_Btn2} gap={4}>
      <ZudButtonWide
        buttonType="filled"
        colorType="accent"
        size="md"
        label={text(EConfigurableText.GiftCardRedeemButton, 'Transfer to wallet')}
        onPress={open(EGiftCardsScreens.Redeem)}
      />
      {info?.allow_send_gift_card && (
        <ZudButtonWide
          buttonType="filled"
          colorType="accent"
          size="md"
          label={text(EConfigurableText.GiftCardSendButton, 'send a gift card')}
          onPress={goToSelectPromotionScreen}
        />
      )}
      <ZudButtonWide
        buttonType="outlined"
        colorType="primary"
        size="md"
        label={text(EConfigurableText.GiftCardsViewGiftCardHistory, 'View Gift Card History')}
        onPress={open(EGiftCardsScreens.History)}
      />
      {info?.allow_send_gift_card && (
        <ZudButtonWide
          buttonType="text"
          colorType="primary"
          size="md"
          iconLeft="information"
          label="How it works"
          onPress={open(EGiftCardsScreens.HowItWorks)}
        />
      )}
    </ZudContainer>
  );
}

function Disclaimer() {
  const text = useConfigurableText();
  return (
    <ZudText.BodySm
      testID={TEST_IDS.GiftCardsInitialScreen_EkText_DisclaimerDyn}
      color="info"
      align="center"
      lineHeight={24}
    >
      {text(
        EConfigurableText.GiftCardDisclaimer,
        'Your available balance is a combination of gift cards, credits, or other bonuses applied to your account',
      )}
    </ZudText.BodySm>
  );
}
