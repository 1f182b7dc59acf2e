import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { getMenuScreenOptions } from '@/ui';
import { EkReferralActivityScreen } from './EkReferralActivityScreen';
import { EkReferralsScreen } from './EkReferralsScreen';

export function ReferralsNavigator() {
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.ReferralRoot, useZudTheme())}>
      <Stack.Screen name="Initial" component={EkReferralsScreen} options={{ title: 'Tell a Friend' }} />
      <Stack.Screen
        name="ReferralActivity"
        component={EkReferralActivityScreen}
        options={{ title: 'Referral Activity' }}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<{ Initial: undefined; ReferralActivity: undefined }>();
