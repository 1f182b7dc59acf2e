import { use } from 'react';
import { useOnChange } from '@/core';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import type { VehicleInitialValues } from '@/features/vehicle-form/data/VehicleInitialValues';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import type { OwnVehicle } from '@/features/vehicles/GarageVehicle';
import { VehicleFormContainerCustomerApp } from './VehicleFormContainerCustomerApp';

/** Changes the selected vehicle. */
export function GarageTransferScreenCustomerApp() {
  const { selectedVehicle } = useGarageContext();
  const { modifyVehicle } = use(AccountVehicleManagerContext);
  const { setVehicleInitialValues } = use(EvoxDataContext);
  const navigation = useRootNavigation();

  useOnChange(() => {
    if (selectedVehicle) setVehicleInitialValues(getFormValues(selectedVehicle));
  }, [selectedVehicle?.id]);

  const submit = async (values: VehicleFormValues) => {
    if (!selectedVehicle) return;
    await modifyVehicle(selectedVehicle.id, values);
    if (navigation.isFocused()) navigation.goBack();
  };

  return <VehicleFormContainerCustomerApp submitText="Modify" vehicleId={selectedVehicle?.id} onSubmit={submit} />;
}

function getFormValues({ id, year, make, model, body, color, accountVehicle }: OwnVehicle): VehicleInitialValues {
  const { license_plate_state, license_plate_number, vin } = accountVehicle.vehicle;
  return {
    // The names of a vehicle that isn't known only say so.
    ...(color && { year, make, model, body, color }),
    license_plate_state,
    license_plate_number,
    vin,
    vehicle_id: id,
  };
}
