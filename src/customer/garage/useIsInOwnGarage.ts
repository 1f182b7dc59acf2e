import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { useHasManageGaragePermissionsCustomerApp } from './useHasManageGaragePermissionsCustomerApp';

/** Gives a test for vehicles that may get a plan: in a garage that is only shared, nobody could change or cancel it. */
export function useIsInOwnGarage() {
  const { account } = useAccountData();
  const { primaryAccounts = [] } = useAccountsContext();
  const managesSelected = useHasManageGaragePermissionsCustomerApp();
  const own = managesSelected ? [account, ...primaryAccounts] : primaryAccounts;
  const ownIds = own.map(({ external_id__c }) => external_id__c);

  return ({ accountVehicle }: GarageVehicle) => ownIds.includes(accountVehicle.vehicle?.account_id ?? '');
}
