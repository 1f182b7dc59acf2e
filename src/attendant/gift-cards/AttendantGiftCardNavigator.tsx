import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BackButton } from '@/attendant/routes/headerButtons';
import { useZudTheme } from '@/core';
import { GiftCardRecipientInfoScreenGlobal } from '@/features/gift-cards/steps/GiftCardRecipientInfoScreenGlobal';
import { GiftCardSelectPromotionScreenGlobal } from '@/features/gift-cards/steps/GiftCardSelectPromotionScreenGlobal';
import { getAttendantAppMenuScreenOptions, withProviders } from '@/ui';
import { GiftCardCheckBalanceScreenAttendantApp } from './balance/GiftCardCheckBalanceScreenAttendantApp';
import { GiftCardShowBalanceScreenAttendantApp } from './balance/GiftCardShowBalanceScreenAttendantApp';
import { EAttendantGiftCardScreens as Screen } from './EAttendantGiftCardScreens';
import { GiftCardHomeScreenAttendantApp } from './GiftCardHomeScreenAttendantApp';
import { GiftCardPhysicalPurchaseScreenAttendantApp } from './GiftCardPhysicalPurchaseScreenAttendantApp';
import {
  GiftCardBalanceCheckContextAttendantApp,
  GiftCardPurchaseContextAttendantApp,
} from './GiftCardProvidersAttendantApp';
import { GiftCardReloadScreenAttendantApp } from './GiftCardReloadScreenAttendantApp';
import { GiftCardReviewPaymentScreenAttendantApp } from './GiftCardReviewPaymentScreenAttendantApp';

/** Gift cards at the counter: for whoever stands there, and in the wizard for its customer. */
export const AttendantGiftCardNavigator = withProviders(
  GiftCardPurchaseContextAttendantApp,
  GiftCardBalanceCheckContextAttendantApp,
)(() => {
  const theme = useZudTheme();
  return (
    <Stack.Navigator
      screenOptions={{ ...getAttendantAppMenuScreenOptions(theme), headerLeft: () => <BackButton /> }}
      initialRouteName={Screen.Home}
    >
      <Stack.Screen name={Screen.Home} component={GiftCardHomeScreenAttendantApp} options={{ title: 'Gift Cards' }} />
      <Stack.Screen
        name={Screen.CheckBalance}
        component={GiftCardCheckBalanceScreenAttendantApp}
        options={{ title: 'Check Gift Card Balance' }}
      />
      <Stack.Screen
        name={Screen.ShowBalance}
        component={GiftCardShowBalanceScreenAttendantApp}
        options={{ title: 'Gift Card Balance' }}
      />
      <Stack.Group screenOptions={{ headerRight: undefined }}>
        <Stack.Screen
          name={Screen.Purchase}
          component={GiftCardPhysicalPurchaseScreenAttendantApp}
          options={{ title: 'Activate New Physical Gift Card' }}
        />
        <Stack.Screen
          name={Screen.Reload}
          component={GiftCardReloadScreenAttendantApp}
          options={{ title: 'Reload Existing Gift Card' }}
        />
        <Stack.Screen
          name={Screen.SelectPromotion}
          component={GiftCardSelectPromotionScreenGlobal}
          options={{ title: 'Gift Card Promotions' }}
        />
        <Stack.Screen
          name={Screen.RecipientInfo}
          component={GiftCardRecipientInfoScreenGlobal}
          options={{ title: 'Recipient Information' }}
        />
        <Stack.Screen
          name={Screen.ReviewPayment}
          component={GiftCardReviewPaymentScreenAttendantApp}
          options={{ title: 'Review Payment' }}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
});

const Stack = createNativeStackNavigator();
