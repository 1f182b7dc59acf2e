import type { PropsWithChildren } from 'react';
import type { AccountContextRecord } from '@/core';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { getAccountModificationDefaultResponse } from '@/features/accounts/getAccountModificationDefaultResponse';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { findSubscriptionByVehicleId } from '@/features/garage/findSubscriptionByVehicleId';
import { useAccountManagerVehicleEndpoints } from '@/features/garage/useAccountManagerVehicleEndpoints';
import { getAddItemResponse } from '@/features/memberships/getAddItemResponse';
import { useAccountManagerSubscriptionEndpoints } from '@/features/memberships/useAccountManagerSubscriptionEndpoints';

/** Binds the operations to the account that is selected when they are called. */
export function AccountVehicleManagerProvider({ children }: PropsWithChildren) {
  const { accountContext, modifyAccount } = useAccountsContext();
  const vehicles = useAccountManagerVehicleEndpoints();
  const subscriptions = useAccountManagerSubscriptionEndpoints();
  const id = accountContext.account.external_id__c;

  const change = (operation: () => Promise<AccountContextRecord>) =>
    modifyAccount(operation, getAccountModificationDefaultResponse);
  const getChanged = async (operation: () => Promise<AccountContextRecord>) => (await change(operation)).accountContext;

  return (
    <AccountVehicleManagerContext
      value={{
        addVehicle: (values, vehicleData) => getChanged(() => vehicles.addVehicle(id, values, vehicleData)),
        addVehicleLicensePlateOnly: plate =>
          getChanged(() => vehicles.addVehicleByLicensePlate({ ...plate, accountId: id })),
        addSkippedVehicle: (...plate) => getChanged(() => vehicles.addSkippedVehicle(id, ...plate)),
        modifyVehicle: (vehicleId, values, accountId = id, ignoreTransferDate) =>
          getChanged(() => vehicles.modifyVehicle(accountId, vehicleId, values, ignoreTransferDate)),
        modifyVehicleLicensePlateOnly: (vehicleId, plate, accountId = id, ignoreTransferDate) =>
          getChanged(() => vehicles.modifyVehicleLicensePlateOnly(accountId, vehicleId, plate, ignoreTransferDate)),
        removeVehicle: vehicleId => getChanged(() => vehicles.removeVehicle(id, vehicleId)),

        createVehicleSubscription: (vehicleId, purchase) =>
          subscriptions.createVehicleSubscription(id, vehicleId, purchase),
        modifyVehicleSubscription: (priceId, vehicleId, tunnelSessionId) =>
          modifyAccount(
            () => subscriptions.modifyVehicleSubscription(id, priceId, vehicleId, tunnelSessionId),
            changed => getAddItemResponse(changed, account => findSubscriptionByVehicleId(account, vehicleId)),
          ),
        removeVehicleSubscriptions: cancellation =>
          change(() => subscriptions.removeVehicleSubscriptions(id, cancellation)),
        reactivateVehicleSubscription: modification =>
          change(() => subscriptions.reactivateVehicleSubscription(id, modification)),
        extendVehicleSubscription: vehicleId => change(() => subscriptions.extendVehicleSubscription(id, vehicleId)),
        pauseVehicleSubscription: (vehicleId, numberOfCycles, comment) =>
          change(() => subscriptions.pauseVehicleSubscription(id, vehicleId, numberOfCycles, comment)),
        unpauseVehicleSubscription: vehicleId => change(() => subscriptions.unpauseVehicleSubscription(id, vehicleId)),
      }}
    >
      {children}
    </AccountVehicleManagerContext>
  );
}
