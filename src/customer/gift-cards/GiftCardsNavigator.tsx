import { useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EGiftCardsScreens, type GiftCardsParamList } from '@/customer/routes/GiftCardsParamList';
import { GiftCardRecipientInfoScreenGlobal } from '@/features/gift-cards/steps/GiftCardRecipientInfoScreenGlobal';
import { GiftCardSelectPromotionScreenGlobal } from '@/features/gift-cards/steps/GiftCardSelectPromotionScreenGlobal';
import { getMenuScreenOptions, Icon, withProviders } from '@/ui';
import { GiftCardDetailsScreen } from './GiftCardDetailsScreen';
import { GiftCardHowItWorksScreen } from './GiftCardHowItWorksScreen';
import { GiftCardPurchaseContextCustomerApp } from './GiftCardPurchaseContextCustomerApp';
import { GiftCardReviewPaymentScreenCustomerApp } from './GiftCardReviewPaymentScreenCustomerApp';
import { GiftCardsHistoryScreen } from './GiftCardsHistoryScreen';
import { GiftCardsInitialScreen } from './GiftCardsInitialScreen';
import { GiftCardsRedeemScreen } from './GiftCardsRedeemScreen';

/** Gift cards: in a tab, in the menu, and over the tabs, where all steps beyond the first screen run. */
export const GiftCardsNavigator = withProviders(GiftCardPurchaseContextCustomerApp)(Screens);

function Screens() {
  const theme = useZudTheme();
  const isOverTabs = useRoute().name === ERootScreens.GiftCards;

  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.GiftCards, theme)}>
      <Stack.Screen
        name={EGiftCardsScreens.Initial}
        component={GiftCardsInitialScreen}
        // The tabs and the menu have a header of their own. Over them, it has the way out.
        options={{ title: 'Gift Cards', headerShown: isOverTabs }}
      />
      <Stack.Screen name={EGiftCardsScreens.History} component={GiftCardsHistoryScreen} />
      <Stack.Screen name={EGiftCardsScreens.Redeem} component={GiftCardsRedeemScreen} />
      <Stack.Screen
        name={EGiftCardsScreens.HowItWorks}
        component={GiftCardHowItWorksScreen}
        options={{ title: 'How It Works' }}
      />
      <Stack.Screen
        name={EGiftCardsScreens.SelectPromotion}
        component={GiftCardSelectPromotionScreenGlobal}
        options={{ title: 'Gift Card Promotions' }}
      />
      <Stack.Screen
        name={EGiftCardsScreens.RecipientInfo}
        component={GiftCardRecipientInfoScreenGlobal}
        options={{ title: 'Recipient Information', headerLeft: BackArrow }}
      />
      <Stack.Screen
        name={EGiftCardsScreens.ReviewPayment}
        component={GiftCardReviewPaymentScreenCustomerApp}
        options={{ title: 'Review Payment', headerLeft: BackArrow }}
      />
      <Stack.Screen name={EGiftCardsScreens.Details} component={GiftCardDetailsScreen} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<GiftCardsParamList>();

/** Also on a step that is the first, which it then closes with all. */
function BackArrow() {
  const { goBack } = useNavigation();
  return (
    <Icon
      name="arrow-left"
      iconColor="white"
      accessibilityLabel="Go back"
      onPress={goBack}
      style={{ marginHorizontal: 16 }}
    />
  );
}
