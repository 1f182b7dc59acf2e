import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { SelectedAccountBarAttendantApp } from '@/attendant/acting-for/accounts/SelectedAccountBarAttendantApp';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { forServedCustomer } from '@/attendant/membership/forServedCustomer';
import { AccountSharingAddUsersGlobal } from '@/features/account-sharing/adding/AccountSharingAddUsersGlobal';
import { useAccountSharingAttendantApp } from './useAccountSharingAttendantApp';
import { useManageAddUserAttendantApp } from './useManageAddUserAttendantApp';

export const AccountSharingAddUsersAttendantApp = forServedCustomer(AddUsers);

function AddUsers() {
  const { isChargePerVehicle, isSubscriptionPausedOrPending } = useAccountDataUnsafeIfNoContextAttendantApp();
  const { loading: loadingCustomer } = useUserContextAttendantApp();
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  const { loading, ...adding } = useManageAddUserAttendantApp();
  const { canBeShared, disableAddOrRemoveUser, accountUsers, maxUsersToAdd, verifyAddUser } =
    useAccountSharingAttendantApp();

  return (
    <AccountSharingAddUsersGlobal
      {...adding}
      renderSelectedAccountBar={() => (
        <SelectedAccountBarAttendantApp onlyShowEditable currentGarageVehicle={currentGarageVehicle} />
      )}
      loading={loading || loadingCustomer}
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
