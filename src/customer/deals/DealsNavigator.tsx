import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import type { DealsParamList } from '@/features/navigation/DealsParamList';
import { ERootScreens } from '@/features/navigation/ERootScreens';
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
