import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import type { DealsParamList } from '@/customer/routes/DealsParamList';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { getMenuScreenOptions } from '@/ui';
import { DealScreen } from './DealScreen';

/** A deal over the tabs. */
export function DealsNavigator() {
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.DealsRoot, useZudTheme())}>
      <Stack.Screen name="Details" component={DealScreen} options={({ route }) => ({ title: route.params.dealName })} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<DealsParamList>();
