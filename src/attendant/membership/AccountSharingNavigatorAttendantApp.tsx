import { useState } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EAcknowledgmentKey } from '@/common';
import { EkLoadingScreen, useOnChange, useZudTheme } from '@/core';
import { AccountSharingNavigatorGlobal } from '@/features/account-sharing/AccountSharingNavigatorGlobal';
import { withAcceptAcknowledgmentGlobal } from '@/features/terms/withAcceptAcknowledgmentGlobal';
import { getAttendantAppMenuScreenOptions } from '@/ui';
import { AccountSharingAddUsersAttendantApp } from './sharing/AccountSharingAddUsersAttendantApp';
import { AccountSharingCheckoutAttendantAppApp } from './sharing/AccountSharingCheckoutAttendantAppApp';
import { useAcknowledgmentAttendantApp } from './sharing/useAcknowledgmentAttendantApp';

export function AccountSharingNavigatorAttendantApp() {
  const theme = useZudTheme();
  const isOfServed = useLeaveWithCustomer();

  if (!isOfServed) return <EkLoadingScreen />;
  return (
    <AccountSharingNavigatorGlobal
      screenOptions={getAttendantAppMenuScreenOptions(theme)}
      AddUsersScreen={AddUsersScreen}
      AccountSharingCheckoutScreen={AccountSharingCheckoutAttendantAppApp}
    />
  );
}

/** The people with whom one customer wants to share would be billed to the next one. */
function useLeaveWithCustomer() {
  const userId = useServed().served.customer?.userId;
  const [owner] = useState(userId);
  const navigation = useAttendantWizardNavigation();
  const isOfServed = userId === owner;

  useOnChange(() => {
    if (!isOfServed) navigation.goBack();
  }, [isOfServed]);
  return isOfServed;
}

const AddUsersScreen = withAcceptAcknowledgmentGlobal(
  AccountSharingAddUsersAttendantApp,
  EAcknowledgmentKey.LinkedAccounts,
  true,
  useAcknowledgmentAttendantApp,
);
