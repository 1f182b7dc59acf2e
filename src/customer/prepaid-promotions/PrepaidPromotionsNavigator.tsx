import { useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EConfigurableText, EPrepaidPromotionType } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EPrepaidPromotionScreen, type PrepaidPromotionsParamList } from '@/customer/routes/PrepaidPromotionsParamList';
import { PrepaidPromotionProvider } from '@/features/prepaid-promotions/PrepaidPromotionProvider';
import { getEkDefaultScreenOptions, getMenuScreenOptions } from '@/ui';
import { CancelPurchaseButton } from './CancelPurchaseButton';
import { PrepaidPromotionsHistoryDetailsScreen } from './history/PrepaidPromotionsHistoryDetailsScreen';
import { PrepaidPromotionsLandingScreen } from './landing/PrepaidPromotionsLandingScreen';
import { PromotionDetail } from './landing/PromotionDetail';
import { PrepaidPromotionPurchaseWizard } from './purchase/PrepaidPromotionPurchaseWizard';
import { PrepaidPlanRedeemPlanScreen } from './redemption/PrepaidPlanRedeemPlanScreen';
import { PrepaidPromotionsLoadFromCodeScreen } from './redemption/PrepaidPromotionsLoadFromCodeScreen';

const Screens = EPrepaidPromotionScreen;

/** Wash books and prepaid plans: over the tabs, in a tab and in the menu. */
export function PrepaidPromotionsNavigator() {
  const theme = useZudTheme();
  const text = useConfigurableText();
  const menuScreenOptions = getMenuScreenOptions(ERootScreens.PrepaidWashesRoot, theme);
  const isOverTabs = useRoute().name === ERootScreens.PrepaidWashesRoot;
  const names = {
    [EPrepaidPromotionType.Plan]: text(EConfigurableText.PrepaidPlansName, 'Prepaid Plan'),
    [EPrepaidPromotionType.Wash]: text(EConfigurableText.PrepaidWashesName, 'Prepaid Wash'),
  };

  return (
    <PrepaidPromotionProvider>
      <Stack.Navigator initialRouteName={Screens.PromotionsList} screenOptions={getEkDefaultScreenOptions(theme)}>
        <Stack.Screen
          name={Screens.PromotionsList}
          component={PrepaidPromotionsLandingScreen}
          // The tabs and the menu have a header of their own. Over them, it has the way out.
          options={{
            ...menuScreenOptions,
            title: text(EConfigurableText.PrepaidPromotionsName, 'Prepaid Promotions'),
            headerShown: isOverTabs,
          }}
        />
        <Stack.Screen
          name={Screens.HistoryDetails}
          component={PrepaidPromotionsHistoryDetailsScreen}
          options={{ title: 'Promotion Details' }}
        />
        <Stack.Screen
          name={Screens.LoadFromCode}
          component={PrepaidPromotionsLoadFromCodeScreen}
          options={{ title: 'Load From Code' }}
        />
        <Stack.Screen
          name={Screens.RedeemPlan}
          component={PrepaidPlanRedeemPlanScreen}
          options={{ title: 'Redeem Plan' }}
        />
        <Stack.Screen
          name={Screens.PromotionDetail}
          component={PromotionDetail}
          options={({ route }) => ({
            ...menuScreenOptions,
            animation: 'slide_from_bottom',
            title: route.params.promotionName,
          })}
        />
        <Stack.Screen
          name={Screens.PurchaseWizardStart}
          component={PrepaidPromotionPurchaseWizard}
          options={({ route }) => ({
            ...menuScreenOptions,
            title: `Purchase ${names[route.params.promotionType] ?? names[EPrepaidPromotionType.Wash]}`,
            headerLeft: () => null,
            headerBackVisible: false,
            headerRight: () => <CancelPurchaseButton />,
          })}
        />
      </Stack.Navigator>
    </PrepaidPromotionProvider>
  );
}

const Stack = createNativeStackNavigator<PrepaidPromotionsParamList>();
