import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useZudTheme } from '@/core';
import { AccountSharingHomeCustomerApp } from '@/customer/account-sharing/AccountSharingHomeCustomerApp';
import { GarageHomeScreenWithNavCustomerApp } from '@/customer/garage/GarageHomeScreenWithNavCustomerApp';
import { GarageManageVehicleScreenCustomerApp } from '@/customer/garage/manage/GarageManageVehicleScreenCustomerApp';
import { ManageMembershipScreenCustomerApp } from '@/customer/membership-management/ManageMembershipScreenCustomerApp';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { ForgotPasswordScreen } from '@/customer/settings/ForgotPasswordScreen';
import { ManageAppPermissionsScreen } from '@/customer/settings/ManageAppPermissionsScreen';
import { NotificationPreferencesScreen } from '@/customer/settings/NotificationPreferencesScreen';
import { PaymentHistoryScreen } from '@/customer/settings/PaymentHistoryScreen';
import { UserSettingsScreen } from '@/customer/settings/UserSettingsScreen';
import { UsPaymentInfo } from '@/customer/settings/UsPaymentInfo';
import { UsPersonalInfo } from '@/customer/settings/UsPersonalInfo';
import { EUserSettingsScreens, getEkDefaultScreenOptions } from '@/ui';

interface SettingsScreen {
  /** Its route's name unless given. */
  title?: string;
  /** The screen is loaded when it is first opened. */
  getComponent: () => ComponentType;
  initialParams?: object;
}

const SCREENS: Record<EUserSettingsScreens, SettingsScreen> = {
  [EUserSettingsScreens.Initial]: { title: 'User Settings', getComponent: () => UserSettingsScreen },
  [EUserSettingsScreens.ManageMembership]: {
    title: 'Manage Membership',
    getComponent: () => ManageMembershipScreenCustomerApp,
  },
  [EUserSettingsScreens.PersonalInfo]: { title: 'Update Personal Information', getComponent: () => UsPersonalInfo },
  [EUserSettingsScreens.ManagePaymentMethods]: { title: 'Manage Payment Methods', getComponent: () => UsPaymentInfo },
  [EUserSettingsScreens.PaymentHistory]: { title: 'Payment History', getComponent: () => PaymentHistoryScreen },
  [EUserSettingsScreens.ManageAppPermissions]: {
    title: 'App Permissions',
    getComponent: () => ManageAppPermissionsScreen,
  },
  [EUserSettingsScreens.NotificationPreferences]: {
    title: 'Notification Preferences',
    getComponent: () => NotificationPreferencesScreen,
  },
  [EUserSettingsScreens.LinkedAccounts]: {
    title: 'Linked Accounts',
    getComponent: () => AccountSharingHomeCustomerApp,
  },
  [EUserSettingsScreens.Garage]: {
    title: 'Garage',
    getComponent: () => GarageHomeScreenWithNavCustomerApp,
    initialParams: { origin: ERootScreens.UserSettings },
  },
  [EUserSettingsScreens.EditVehicle]: { getComponent: () => GarageManageVehicleScreenCustomerApp },
  [EUserSettingsScreens.UpdatePassword]: { title: 'Change Password', getComponent: () => ForgotPasswordScreen },
};

/** The settings over the tabs. */
export function UserSettingsNavigator() {
  return <SettingsStack />;
}

/** The settings as a tab. */
export function UserSettingsBottomTabNavigator() {
  return <SettingsStack isTab />;
}

function SettingsStack({ isTab = false }) {
  const theme = useZudTheme();

  return (
    <Stack.Navigator screenOptions={{ ...getEkDefaultScreenOptions(theme), animation: 'slide_from_right' }}>
      {Object.entries(SCREENS).map(([name, { title, getComponent, initialParams }]) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={getComponent}
          initialParams={initialParams}
          options={{ title, headerShown: !isTab || name !== EUserSettingsScreens.Initial }}
        />
      ))}
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<ParamListBase>();
