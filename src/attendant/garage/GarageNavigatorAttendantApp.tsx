import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import type { GarageParamList } from '@/attendant/routes/GarageParamList';
import { BackButton } from '@/attendant/routes/headerButtons';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { goBackToOpenRoutes } from '@/features/navigation/goBackToOpenRoutes';
import { getAttendantAppMenuScreenOptions, withProviders } from '@/ui';
import { GarageProviderAttendantApp } from './GarageProviderAttendantApp';
import { GarageHomeScreenWithNavAttendantApp } from './home/GarageHomeScreenWithNavAttendantApp';
import { GarageAddScreenAttendantApp } from './vehicle/GarageAddScreenAttendantApp';
import { GarageEditScreenCaptureRfidAttendantApp } from './vehicle/GarageEditScreenCaptureRfidAttendantApp';
import { GarageManageVehicleScreenAttendantApp } from './vehicle/GarageManageVehicleScreenAttendantApp';
import { GarageTransferVehicleScreenAttendantApp } from './vehicle/GarageTransferVehicleScreenAttendantApp';

/** The vehicles of the customer who is served, to choose one or to manage them. */
export const GarageNavigatorAttendantApp = withProviders(GarageProviderAttendantApp)(GarageStack);

function GarageStack() {
  const theme = useZudTheme();
  const text = useConfigurableText();
  const name = useUserContextAttendantApp().impersonatedUserZudContext?.mobileUser.name || 'User';

  return (
    <Stack.Navigator
      screenOptions={{
        ...getAttendantAppMenuScreenOptions(theme),
        headerLeft: () => <BackButton />,
        animation: 'slide_from_bottom',
      }}
      UNSTABLE_router={goBackToOpenRoutes}
    >
      <Stack.Screen
        name={EGarageScreens.Initial}
        component={GarageHomeScreenWithNavAttendantApp}
        options={({ route }) => ({ title: route.params?.selectMode ? 'Select a Vehicle' : `${name}'s Garage` })}
      />
      <Stack.Screen name={EGarageScreens.AddVehicle} component={GarageAddScreenAttendantApp} />
      <Stack.Screen name={EGarageScreens.EditVehicle} component={GarageManageVehicleScreenAttendantApp} />
      <Stack.Screen
        name={EGarageScreens.ScanRFID}
        component={GarageEditScreenCaptureRfidAttendantApp}
        options={{ title: `Assign ${text(EConfigurableText.RfidTag, 'RFID Tag')}` }}
      />
      <Stack.Screen name={EGarageScreens.ModifyVehicle} component={GarageTransferVehicleScreenAttendantApp} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<GarageParamList>();
