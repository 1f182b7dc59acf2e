import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { useFindLegacyMemberOnLicensePlateSubmitCustomerApp } from '@/customer/garage/migration/useFindLegacyMemberOnLicensePlateSubmitCustomerApp';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useAddVehicleCustomerApp } from './useAddVehicleCustomerApp';

/**
 * Gives the operation that adds a vehicle and tells whether it did. Where the plate has a membership in the earlier
 * point-of-sale system, the customer is first asked whether to bring that along, and nothing is added.
 */
export function useAddVehicleOrMigrate() {
  const { addVehicle } = useAddVehicleCustomerApp();
  const { searchLegacyMembersOnLicensePlateSubmit } = useFindLegacyMemberOnLicensePlateSubmitCustomerApp();
  const { setPendingVehicleDetailsFromGarageAdd } = useMigrationGlobalContextCustomerApp();
  const navigation = useRootNavigation();

  return async (values: VehicleFormValues) => {
    if (values.license_plate_number && (await searchLegacyMembersOnLicensePlateSubmit(values))) {
      const { license_plate_state, license_plate_number, is_temp_tag, ...details } = values;
      setPendingVehicleDetailsFromGarageAdd(details);
      navigation.navigate(ERootScreens.MigrationLicensePlateFound);
      return false;
    }
    await addVehicle(values);
    return true;
  };
}
