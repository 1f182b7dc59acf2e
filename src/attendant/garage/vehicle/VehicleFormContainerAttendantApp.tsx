import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { SelectedAccountBarAttendantApp } from '@/attendant/acting-for/accounts/SelectedAccountBarAttendantApp';
import { useGetAccountsOverview } from '@/attendant/acting-for/useGetAccountsOverview';
import {
  VehicleFormContainerGlobal,
  type VehicleFormContainerGlobalProps,
} from '@/features/garage/add/VehicleFormContainerGlobal';
import { useGarageContext } from '@/features/garage/GarageContext';

interface VehicleFormContainerProps
  extends Pick<VehicleFormContainerGlobalProps, 'onSubmit' | 'submitText' | 'vehicleId'> {
  /** The account is settled. */
  disableAccountDropdown?: boolean;
}

/** The vehicle form for the account that is served. */
export function VehicleFormContainerAttendantApp({
  disableAccountDropdown = false,
  ...container
}: VehicleFormContainerProps) {
  const { accountVehicles, isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const { accounts } = useGetAccountsOverview();
  const { selectedVehicle } = useGarageContext();
  const renderSelectAccountsBar = () => (
    <SelectedAccountBarAttendantApp currentGarageVehicle={selectedVehicle} onlyShowEditable />
  );

  return (
    <VehicleFormContainerGlobal
      accountVehicles={accountVehicles ?? []}
      isChargePerVehicle={isChargePerVehicle ?? false}
      numberOfAccounts={accounts?.filter(({ isPrimary }) => isPrimary).length ?? 1}
      renderSelectAccountBar={disableAccountDropdown ? undefined : renderSelectAccountsBar}
      {...container}
    />
  );
}
