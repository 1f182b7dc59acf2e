import { useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { LoyaltyRewardsParamList } from '@/customer/routes/LoyaltyRewardsParamList';
import { getMenuScreenOptions } from '@/ui';
import { LoyaltyHowItWorksScreen } from './LoyaltyHowItWorksScreen';
import { LoyaltyRewardsInitialScreen } from './LoyaltyRewardsInitialScreen';
import { LoyaltyRedeemScreen } from './rewards/LoyaltyRedeemScreen';
import { LoyaltyRedeemSuccessScreen } from './rewards/LoyaltyRedeemSuccessScreen';
import { useLoyaltyDynamicText } from './useLoyaltyDynamicText';

/** Points and rewards: a tab, and over the tabs. */
export function LoyaltyRewardsNavigator() {
  const theme = useZudTheme();
  const isOverTabs = useRoute().name === ERootScreens.LoyaltyRewardsRoot;
  const texts = useLoyaltyDynamicText();
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.LoyaltyRewardsRoot, theme)}>
      <Stack.Screen
        name="Initial"
        component={LoyaltyRewardsInitialScreen}
        // The tabs have a header. Over them, where a link may lead, nothing else closes it.
        options={{ title: texts.LOYALTY_HOME_SCREEN_CARD_TITLE, headerShown: isOverTabs }}
      />
      <Stack.Screen
        name="HowItWorks"
        component={LoyaltyHowItWorksScreen}
        options={{ title: texts.LOYALTY_HOW_IT_WORKS_BANNER }}
      />
      <Stack.Screen
        name="Redeem"
        component={LoyaltyRedeemScreen}
        options={({ route }) => ({ title: route.params.title ?? '' })}
      />
      <Stack.Screen
        name="RedeemSuccess"
        component={LoyaltyRedeemSuccessScreen}
        options={{
          title: texts.LOYALTY_REDEEM_SUCCESS_TITLE,
          headerTitle: '',
          headerLeft: () => null,
          headerBackVisible: false,
          gestureEnabled: false,
        }}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<LoyaltyRewardsParamList>();
