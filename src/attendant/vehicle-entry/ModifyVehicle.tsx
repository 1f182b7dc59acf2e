import { use } from 'react';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useOnChange } from '@/core';
import { useVehicleScreenConfig } from '@/features/garage/add/useVehicleScreenConfig';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { toInitialValues } from '@/features/vehicle-form/data/toInitialValues';
import { VehicleForm } from '@/features/vehicle-form/VehicleForm';
import type { OwnVehicle } from '@/features/vehicles/GarageVehicle';
import type { VehicleEntryProps } from './AttendantWizardManageVehicle';
import { PlateDetailsFormRouterAttendantApp } from './PlateDetailsFormRouterAttendantApp';
import { SearchingForVehicle } from './SearchingForVehicle';

/** Opens on the car as it's known. */
export function ModifyVehicle({
  vehicleId,
  vehicleActions: { modifyVehicle, modifyLicensePlate },
  accountContext: { accountVehicles },
  defaultValues: _,
  loading,
  checkIsDirty,
  submitText,
  children,
  ...form
}: VehicleEntryProps & { vehicleId: number }) {
  const { showAddVehicleForm } = useVehicleScreenConfig();
  const { vehicleInitialValues, isLoadingInitialData, setVehicleInitialValues } = use(EvoxDataContext);
  const { currentVehicle, currentGarageVehicle } = useVehicleContextAttendantApp();
  const isKnown = currentGarageVehicle.id === vehicleId;

  useOnChange(() => {
    if (isKnown) setVehicleInitialValues(toInitialValues(currentGarageVehicle as OwnVehicle));
  }, [isKnown, currentVehicle]);

  if (isLoadingInitialData) return <SearchingForVehicle />;
  if (showAddVehicleForm) {
    return (
      <VehicleForm
        {...form}
        vehicleId={vehicleId}
        accountVehicles={accountVehicles}
        checkIsDirty={checkIsDirty}
        submitText={submitText ?? 'Modify Vehicle'}
        errorMessage="We could not update your vehicle, please contact support."
        handleSubmit={modifyVehicle}
      >
        {children}
      </VehicleForm>
    );
  }
  return (
    <PlateDetailsFormRouterAttendantApp
      submitFormAction={modifyLicensePlate}
      checkIsDirty={checkIsDirty}
      licensePlateNumberInitialValue={vehicleInitialValues?.license_plate_number}
      licensePlateStateInitialValue={vehicleInitialValues?.license_plate_state}
      loading={loading}
      submitText="Update License Plate"
      currentVehicleId={vehicleId}
      currentVehiclesOnAccount={accountVehicles}
    />
  );
}
