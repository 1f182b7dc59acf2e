import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AttendantHomeButton, BackButton } from '@/attendant/routes/headerButtons';
import { useZudTheme } from '@/core';
import { KeptSiteProvider } from '@/features/locations/KeptSiteProvider';
import { getAttendantAppMenuScreenOptions, withProviders } from '@/ui';
import { CashManagementScreen } from './CashManagementScreen';
import { CashDrawerScreen } from './drawer/CashDrawerScreen';
import {
  type CashManagementParamList,
  EAttendantCashManagementScreens as Screen,
} from './EAttendantCashManagementScreens';
import { CashManagementKioskScreen } from './kiosk/CashManagementKioskScreen';
import { DigitalSafeDetail } from './safe/DigitalSafeDetail';

/** The cash of the day: every device of the site that holds some. */
export const AttendantCashManagementNavigator = withProviders(KeptSiteProvider)(() => {
  const theme = useZudTheme();
  const headerLeft = () => <BackButton />;

  return (
    <Stack.Navigator
      screenOptions={{ ...getAttendantAppMenuScreenOptions(theme), headerRight: () => <AttendantHomeButton /> }}
    >
      <Stack.Screen
        name={Screen.CashManagement}
        component={CashManagementScreen}
        options={{ title: 'Cash Management' }}
      />
      <Stack.Screen
        name={Screen.CashDrawerDetail}
        component={CashDrawerScreen}
        options={({ route }) => ({ title: route.params.deviceName, headerLeft })}
      />
      <Stack.Screen
        name={Screen.DigitalSafeDetail}
        component={DigitalSafeDetail}
        options={{ title: 'Digital Safe', headerLeft }}
      />
      <Stack.Screen
        name={Screen.CashManagementKiosk}
        component={CashManagementKioskScreen}
        options={({ route }) => ({ title: route.params.kioskName, headerLeft })}
      />
    </Stack.Navigator>
  );
});

const Stack = createNativeStackNavigator<CashManagementParamList>();
