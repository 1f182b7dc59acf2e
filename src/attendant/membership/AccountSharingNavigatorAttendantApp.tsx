import { EAcknowledgmentKey } from '@/common';
import { useZudTheme } from '@/core';
import { AccountSharingNavigatorGlobal } from '@/features/account-sharing/AccountSharingNavigatorGlobal';
import { withAcceptAcknowledgmentGlobal } from '@/features/terms/withAcceptAcknowledgmentGlobal';
import { getAttendantAppMenuScreenOptions } from '@/ui';
import { AccountSharingAddUsersAttendantApp } from './sharing/AccountSharingAddUsersAttendantApp';
import { AccountSharingCheckoutAttendantAppApp } from './sharing/AccountSharingCheckoutAttendantAppApp';
import { useAcknowledgmentAttendantApp } from './sharing/useAcknowledgmentAttendantApp';

export function AccountSharingNavigatorAttendantApp() {
  return (
    <AccountSharingNavigatorGlobal
      screenOptions={getAttendantAppMenuScreenOptions(useZudTheme())}
      AddUsersScreen={AddUsersScreen}
      AccountSharingCheckoutScreen={AccountSharingCheckoutAttendantAppApp}
    />
  );
}

const AddUsersScreen = withAcceptAcknowledgmentGlobal(
  AccountSharingAddUsersAttendantApp,
  EAcknowledgmentKey.LinkedAccounts,
  true,
  useAcknowledgmentAttendantApp,
);
