import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { LocationsParamList } from '@/customer/routes/LocationsParamList';
import { getMenuScreenOptions } from '@/ui';
import { LocationScreen } from './LocationScreen';
import { LocationsInitialScreen } from './LocationsInitialScreen';

/** The sites over the tabs. */
export function LocationsNavigator() {
  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.LocationsRoot, useZudTheme())}>
      <Stack.Screen name="Initial" component={LocationsInitialScreen} options={{ title: 'Locations' }} />
      <Stack.Screen
        name="LocationDetails"
        component={LocationScreen}
        options={({ route }) => ({ title: route.params.locationName ?? 'Location Details' })}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<LocationsParamList>();
