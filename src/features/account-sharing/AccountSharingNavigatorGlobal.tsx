import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { AccountSharingParamList } from './AccountSharingParamList';
import { ViewTermsAndConditionsScreen } from './ViewTermsAndConditionsScreen';

interface AccountSharingNavigatorGlobalProps {
  screenOptions: NativeStackNavigationOptions;
  AddUsersScreen: ComponentType;
  AccountSharingCheckoutScreen: ComponentType;
}

/** Adding users to an account, and the terms on which it is shared. It is always opened at one of its screens. */
export function AccountSharingNavigatorGlobal({
  screenOptions,
  AddUsersScreen,
  AccountSharingCheckoutScreen,
}: AccountSharingNavigatorGlobalProps) {
  const text = useConfigurableText();

  return (
    <Stack.Navigator screenOptions={screenOptions}>
      <Stack.Screen
        name="TermsAndConditions"
        component={ViewTermsAndConditionsScreen}
        options={{ title: 'Terms and Conditions' }}
      />
      <Stack.Screen
        name="AddUsers"
        component={AddUsersScreen}
        options={{ title: text(EConfigurableText.AddLinkedAccountTitle, 'Add Linked Accounts', 'mayBeEmpty') }}
      />
      <Stack.Screen
        name="LinkedAccountPayment"
        component={AccountSharingCheckoutScreen}
        options={{ title: 'Checkout' }}
      />
    </Stack.Navigator>
  );
}

const Stack = createNativeStackNavigator<AccountSharingParamList>();
