import type { PropsWithChildren } from 'react';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { EEndpointType } from '@/common';
import { type AccountVehicle, USE_DEFAULT_ACCOUNT_HEADER, useApi, useFetchDataByKey } from '@/core';
import type { AccountOverview } from '@/features/accounts/AccountOverview';
import { CorrectCustomerContextProvider } from './CorrectCustomerContext';

type CorrectCustomerProviderProps = PropsWithChildren<{
  choice: CustomerChoice;
  setChoice: (choice: CustomerChoice) => void;
}>;

export interface CustomerChoice {
  selectedUser?: UserLookupResult;
  hideGuestVehicle: boolean;
}

/** Loads what the customer has whom staff have chosen for a car. They aren't served yet. */
export function CorrectCustomerProvider({
  choice: { selectedUser, hideGuestVehicle },
  setChoice,
  children,
}: CorrectCustomerProviderProps) {
  const userId = selectedUser?.external_id__c || undefined;
  const user = useApi(EEndpointType.Public, 'user');
  const billing = useApi(EEndpointType.User, 'account-billing');

  const vehicles = useFetchDataByKey(
    userId,
    userExtId => user.post<AccountVehicle[]>('get-all-user-vehicles', { userExtId }),
    { followsAccount: false },
  );
  const accounts = useFetchDataByKey(
    userId,
    overrideImpersonateUserId =>
      billing.get<AccountOverview[]>('user-accounts-overview', {
        overrideImpersonateUserId,
        overrideAccountIdHeader: USE_DEFAULT_ACCOUNT_HEADER,
      }),
    { followsAccount: false },
  );

  return (
    <CorrectCustomerContextProvider
      value={{
        selectedUser,
        setSelectedUser: (chosen, options) => setChoice({ selectedUser: chosen, ...options }),
        accountVehicles: vehicles.data ? putFirst(vehicles.data, selectedUser?.vehicle_id) : undefined,
        vehiclesLoading: vehicles.loading,
        hideGuestVehicle,
        accounts: accounts.data ?? undefined,
        findAccountId: async () =>
          (accounts.data ?? (await accounts.reload())).find(({ isPrimary }) => isPrimary)?.external_id__c,
      }}
    >
      {children}
    </CorrectCustomerContextProvider>
  );
}

function putFirst(vehicles: AccountVehicle[], id?: number | null) {
  const wanted = vehicles.find(({ vehicleId }) => vehicleId === id);
  return wanted ? [wanted, ...vehicles.filter(vehicle => vehicle !== wanted)] : vehicles;
}
