import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AttendantHomeButton, BackButton } from '@/attendant/routes/headerButtons';
import { useZudTheme } from '@/core';
import { KeptSiteProvider } from '@/features/locations/KeptSiteProvider';
import { getAttendantAppMenuScreenOptions, withProviders } from '@/ui';
import { AttendantMaintenanceProvider } from './AttendantMaintenanceProvider';
import { EAttendantMaintenanceModeScreens as Screen } from './EAttendantMaintenanceModeScreens';
import { MaintenanceScreenAttendantApp } from './MaintenanceScreenAttendantApp';
import { MaintenanceScreenCollectCashAttendantApp } from './MaintenanceScreenCollectCashAttendantApp';
import { MaintenanceScreenSelectedDeviceAttendantApp } from './MaintenanceScreenSelectedDeviceAttendantApp';

/** Sends commands to the machines of the site. */
export const AttendantMaintenanceModeNavigator = withProviders(
  KeptSiteProvider,
  AttendantMaintenanceProvider,
)(() => {
  const theme = useZudTheme();
  const back = { headerLeft: () => <BackButton /> };

  return (
    <Stack.Navigator
      screenOptions={{
        ...getAttendantAppMenuScreenOptions(theme),
        title: 'Maintenance',
        headerRight: () => <AttendantHomeButton />,
      }}
    >
      <Stack.Screen name={Screen.Maintenance} component={MaintenanceScreenAttendantApp} />
      <Stack.Screen
        name={Screen.MaintenanceScreenSelectedDevice}
        component={MaintenanceScreenSelectedDeviceAttendantApp}
        options={back}
      />
      <Stack.Screen
        name={Screen.MaintenanceCollectCash}
        component={MaintenanceScreenCollectCashAttendantApp}
        options={{ ...back, title: 'Collect Cash' }}
      />
    </Stack.Navigator>
  );
});

const Stack = createNativeStackNavigator();
