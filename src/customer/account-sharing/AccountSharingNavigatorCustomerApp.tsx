import { EAcknowledgmentKey } from '@/common';
import { useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useAcknowledgmentCustomer } from '@/customer/terms/useAcknowledgmentCustomer';
import { AccountSharingNavigatorGlobal } from '@/features/account-sharing/AccountSharingNavigatorGlobal';
import { withAcceptAcknowledgmentGlobal } from '@/features/terms/withAcceptAcknowledgmentGlobal';
import { getMenuScreenOptions } from '@/ui';
import { AccountSharingAddUsersCustomerApp } from './AccountSharingAddUsersCustomerApp';
import { AccountSharingCheckoutCustomerApp } from './AccountSharingCheckoutCustomerApp';

export function AccountSharingNavigatorCustomerApp() {
  return (
    <AccountSharingNavigatorGlobal
      screenOptions={getMenuScreenOptions(ERootScreens.LinkedAccountRoot, useZudTheme())}
      AddUsersScreen={AddUsersScreen}
      AccountSharingCheckoutScreen={AccountSharingCheckoutCustomerApp}
    />
  );
}

const AddUsersScreen = withAcceptAcknowledgmentGlobal(
  AccountSharingAddUsersCustomerApp,
  EAcknowledgmentKey.LinkedAccounts,
  true,
  useAcknowledgmentCustomer,
);
