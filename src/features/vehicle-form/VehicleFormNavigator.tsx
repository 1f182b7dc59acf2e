import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useZudTheme } from '@/core';
import { getEkDefaultScreenOptions, getNavigationDefaultHeaderLeft } from '@/ui';
import { EVehicleFormRouteName, VEHICLE_FORM_SCREEN_TITLES } from './EVehicleFormRouteName';
import {
  VehicleFormBodiesCustomList,
  VehicleFormBodiesList,
  VehicleFormColorsCustomList,
  VehicleFormColorsList,
  VehicleFormMakesList,
  VehicleFormModelsList,
  VehicleFormYearsList,
} from './options/vehicleFormLists';
import { VehicleFormProviderFormContextProvider } from './state/VehicleFormProviderFormContextProvider';
import { VehicleFormVinLookup } from './vin/VehicleFormVinLookup';

/** What opens over the vehicle form to choose one of its values. Both apps have it in their root stack. */
export function VehicleFormNavigator() {
  const theme = useZudTheme();
  return (
    <VehicleFormProviderFormContextProvider>
      <Stack.Navigator
        screenOptions={{
          ...getEkDefaultScreenOptions(theme),
          // From the first screen it leads back to the form.
          headerLeft: () => getNavigationDefaultHeaderLeft()({ canGoBack: true }),
          animation: 'slide_from_right',
        }}
      >
        {Object.values(EVehicleFormRouteName).map(name => (
          <Stack.Screen
            key={name}
            name={name}
            component={SCREENS[name]}
            options={{ title: VEHICLE_FORM_SCREEN_TITLES[name] }}
          />
        ))}
      </Stack.Navigator>
    </VehicleFormProviderFormContextProvider>
  );
}

const Stack = createNativeStackNavigator<Record<EVehicleFormRouteName, undefined>>();

const SCREENS: Record<EVehicleFormRouteName, ComponentType> = {
  [EVehicleFormRouteName.Years]: VehicleFormYearsList,
  [EVehicleFormRouteName.Makes]: VehicleFormMakesList,
  [EVehicleFormRouteName.Models]: VehicleFormModelsList,
  [EVehicleFormRouteName.Bodies]: VehicleFormBodiesList,
  [EVehicleFormRouteName.BodiesCustom]: VehicleFormBodiesCustomList,
  [EVehicleFormRouteName.Colors]: VehicleFormColorsList,
  [EVehicleFormRouteName.ColorsCustom]: VehicleFormColorsCustomList,
  [EVehicleFormRouteName.VINLookupVehicleForm]: VehicleFormVinLookup,
};
