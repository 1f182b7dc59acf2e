import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { GarageParamList } from '@/customer/routes/GarageParamList';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import type { VehicleFormRoute } from '@/features/vehicle-form/useVehicleFormRoutes';
import { VEHICLE_FORM_ROUTE, withVehicleForm } from '@/features/vehicle-form/withVehicleForm';
import { getMenuScreenOptions } from '@/ui';
import { GarageAddScreenCustomerApp } from './add/GarageAddScreenCustomerApp';
import { GarageTransferScreenCustomerApp } from './add/GarageTransferScreenCustomerApp';
import { GarageEditScreenCaptureRfid } from './GarageEditScreenCaptureRfid';
import { GarageHomeScreenWithNavCustomerApp } from './GarageHomeScreenWithNavCustomerApp';
import { GarageManageVehicleScreenCustomerApp } from './manage/GarageManageVehicleScreenCustomerApp';

/** The garage over the tabs. */
export const GarageNavigator = withVehicleForm(Navigator);

function Navigator() {
  const theme = useZudTheme();
  const text = useConfigurableText();

  return (
    <Stack.Navigator screenOptions={getMenuScreenOptions(ERootScreens.GarageRoot, theme)}>
      <Stack.Screen
        name={EGarageScreens.Initial}
        component={GarageHomeScreenWithNavCustomerApp}
        options={({ route }) => ({ title: route.params?.selectMode ? 'Select a Vehicle' : 'Garage' })}
      />
      <Stack.Screen name={EGarageScreens.AddVehicle} component={GarageAddScreenCustomerApp} />
      <Stack.Screen name={EGarageScreens.EditVehicle} component={GarageManageVehicleScreenCustomerApp} />
      <Stack.Screen
        name={EGarageScreens.ScanRFID}
        component={GarageEditScreenCaptureRfid}
        options={{ title: `Assign ${text(EConfigurableText.RfidTag, 'RFID Tag')}` }}
      />
      <Stack.Screen name={EGarageScreens.ModifyVehicle} component={GarageTransferScreenCustomerApp} />
      <Stack.Screen {...VEHICLE_FORM_ROUTE} />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<GarageParamList & VehicleFormRoute>();
