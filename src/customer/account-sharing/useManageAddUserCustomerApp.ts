import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountUserManager } from '@/customer/memberships/AccountUserManagerContext';
import { useAccountApproachCustomerApp } from '@/customer/plans/useAccountApproachCustomerApp';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useManageAddUsersGlobal } from '@/features/account-sharing/adding/useManageAddUsersGlobal';
import { useCloseWizard } from '@/ui';
import { useAccountSharingCustomerApp } from './useAccountSharingCustomerApp';

export function useManageAddUserCustomerApp() {
  const { addUsers } = useAccountUserManager();
  const { isSubscriptionPausedOrPending } = useAccountData();
  const { maxUsersToAdd, successModalTextBody } = useAccountSharingCustomerApp();
  const navigation = useRootNavigation();

  return useManageAddUsersGlobal({
    maxUsersToAdd,
    successModalTextBody,
    isSubscriptionPausedOrPending,
    executeApproach: useAccountApproachCustomerApp(),
    chargePerUserSubmitAction: linkedAccountsToAdd =>
      navigation.navigate(ERootScreens.LinkedAccountRoot, {
        screen: 'LinkedAccountPayment',
        params: { linkedAccountsToAdd },
      }),
    chargePerVehicleSubmitAction: addUsers,
    // Below lie the linked accounts, from which people come here.
    chargePerVehicleOnCompleteAction: useCloseWizard(),
  });
}
