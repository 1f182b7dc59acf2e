import { use } from 'react';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { VehicleFormContainerCustomerApp } from './VehicleFormContainerCustomerApp';

/** Changes the selected vehicle. Whoever opens it has opened the form on that vehicle. */
export function GarageTransferScreenCustomerApp() {
  const { selectedVehicle } = useGarageContext();
  const { modifyVehicle } = use(AccountVehicleManagerContext);
  const navigation = useRootNavigation();

  const submit = async (values: VehicleFormValues) => {
    if (!selectedVehicle) return;
    await modifyVehicle(selectedVehicle.id, values);
    if (navigation.isFocused()) navigation.goBack();
  };

  return <VehicleFormContainerCustomerApp submitText="Modify" vehicleId={selectedVehicle?.id} onSubmit={submit} />;
}
