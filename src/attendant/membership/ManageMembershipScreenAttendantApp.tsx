import { SelectedAccountBarAttendantApp } from '@/attendant/acting-for/accounts/SelectedAccountBarAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { TEST_IDS } from '@/core';
import { ManageMembershipScreenGlobal } from '@/features/membership-management/options/ManageMembershipScreenGlobal';
import { forServedCustomer } from './forServedCustomer';
import { useManageMembershipOptionsAttendantApp } from './useManageMembershipOptionsAttendantApp';

export const ManageMembershipScreenAttendantApp = forServedCustomer(ManageMembership);

function ManageMembership() {
  const { manageMembershipOptions, SupportMenu } = useManageMembershipOptionsAttendantApp();
  const { currentGarageVehicle, loadingCurrentGarageVehicle } = useVehicleContextAttendantApp();

  return (
    <ManageMembershipScreenGlobal
      renderSelectedAccountBar={() => (
        <SelectedAccountBarAttendantApp
          testID={TEST_IDS.ManageMembershipScreen_SelectedAccountBar}
          currentGarageVehicle={currentGarageVehicle}
          loadingVehicle={loadingCurrentGarageVehicle}
          showSelectedVehicle
        />
      )}
      manageMembershipOptions={manageMembershipOptions}
      renderSupportMenu={() => <SupportMenu />}
    />
  );
}
