import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/acting-for/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { useAttendantWizardNavigation } from '@/attendant/navigation/useAttendantNavigation';
import { VehicleFormContainerAttendantApp } from './VehicleFormContainerAttendantApp';

/** Changes the vehicle that is served. Whoever opens it gives the form its values. */
export function GarageTransferVehicleScreenAttendantApp() {
  const { vehicleId } = useVehicleContextAttendantApp();
  const { modifyVehicle } = useAddVehicleActionsTryLinkSessionAttendantWizard();
  const navigation = useAttendantWizardNavigation();

  return (
    <VehicleFormContainerAttendantApp
      submitText="Modify"
      vehicleId={vehicleId}
      onSubmit={values => modifyVehicle(values, () => navigation.isFocused() && navigation.goBack())}
    />
  );
}
