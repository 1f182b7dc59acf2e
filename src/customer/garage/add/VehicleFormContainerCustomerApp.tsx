import { TEST_IDS } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { SelectedAccountBarCustomerApp } from '@/customer/accounts/SelectedAccountBarCustomerApp';
import {
  VehicleFormContainerGlobal,
  type VehicleFormContainerGlobalProps,
} from '@/features/garage/add/VehicleFormContainerGlobal';
import { useGetVehicleFormAccountsOption } from './useGetVehicleFormAccountsOption';

interface VehicleFormContainerCustomerAppProps extends Partial<VehicleFormContainerGlobalProps> {
  onSubmit: VehicleFormContainerGlobalProps['onSubmit'];
  /** The account is settled. */
  disableAccountDropdown?: boolean;
}

/** The vehicle form for the account that the customer has selected. */
export function VehicleFormContainerCustomerApp({
  disableAccountDropdown = false,
  ...container
}: VehicleFormContainerCustomerAppProps) {
  const { accounts, accountContext } = useAccountsContext();
  const { isChargePerVehicle } = useAccountData();
  const getAccountsOption = useGetVehicleFormAccountsOption(accountContext.account.name);

  const renderSelectAccountBar = () => (
    <SelectedAccountBarCustomerApp
      onlyShowEditable
      testID={TEST_IDS.VehicleFormContainer_SelectedAccountBar_ShowOnlyEditable}
    />
  );

  return (
    <VehicleFormContainerGlobal
      accountVehicles={accountContext.accountVehicles}
      isChargePerVehicle={isChargePerVehicle}
      numberOfAccounts={accounts?.length ?? 0}
      getAccountsOption={getAccountsOption}
      renderSelectAccountBar={disableAccountDropdown ? undefined : renderSelectAccountBar}
      {...container}
    />
  );
}
