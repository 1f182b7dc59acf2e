import { use } from 'react';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useAddVehicleActionsTryLinkSessionAttendantWizard } from '@/attendant/sessions/vehicles/useAddVehicleActionsTryLinkSessionAttendantWizard';
import { EkLoadingScreen, useOnChange } from '@/core';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { toInitialValues } from '@/features/vehicle-form/data/toInitialValues';
import { VehicleFormContainerAttendantApp } from './VehicleFormContainerAttendantApp';

/** Changes the vehicle that is served. */
export function GarageTransferVehicleScreenAttendantApp() {
  const { vehicleId, currentGarageVehicle } = useVehicleContextAttendantApp();
  const { setVehicleInitialValues } = use(EvoxDataContext);
  const { modifyVehicle } = useAddVehicleActionsTryLinkSessionAttendantWizard();
  const navigation = useAttendantWizardNavigation();
  // The form opens once the car's make and colour are there, or couldn't be loaded.
  const known = currentGarageVehicle.id === null ? undefined : currentGarageVehicle;

  useOnChange(() => {
    if (known) setVehicleInitialValues(toInitialValues(known), true);
  }, [known?.id]);

  if (!known) return <EkLoadingScreen />;
  return (
    <VehicleFormContainerAttendantApp
      submitText="Modify"
      vehicleId={vehicleId}
      onSubmit={values => modifyVehicle(values, () => navigation.isFocused() && navigation.goBack())}
    />
  );
}
