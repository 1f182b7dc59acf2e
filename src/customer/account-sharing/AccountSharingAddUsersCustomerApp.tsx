import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { SelectedAccountBarCustomerApp } from '@/customer/accounts/SelectedAccountBarCustomerApp';
import { AccountSharingAddUsersGlobal } from '@/features/account-sharing/adding/AccountSharingAddUsersGlobal';
import { useAccountSharingCustomerApp } from './useAccountSharingCustomerApp';
import { useManageAddUserCustomerApp } from './useManageAddUserCustomerApp';

export function AccountSharingAddUsersCustomerApp() {
  const { isChargePerVehicle, isSubscriptionPausedOrPending } = useAccountData();
  const { loadingContext } = useAccountsContext();
  const { loading, ...adding } = useManageAddUserCustomerApp();
  const { canBeShared, disableAddOrRemoveUser, accountUsers, maxUsersToAdd, verifyAddUser } =
    useAccountSharingCustomerApp();

  return (
    <AccountSharingAddUsersGlobal
      {...adding}
      renderSelectedAccountBar={() => <SelectedAccountBarCustomerApp onlyShowEditable />}
      loading={loading || loadingContext}
      isChargePerVehicle={isChargePerVehicle}
      isSubscriptionPausedOrPending={isSubscriptionPausedOrPending}
      canBeShared={canBeShared}
      disableAddOrRemoveUser={disableAddOrRemoveUser}
      accountUsers={accountUsers}
      maxUsersToAdd={maxUsersToAdd}
      verifyAddUser={verifyAddUser}
    />
  );
}
