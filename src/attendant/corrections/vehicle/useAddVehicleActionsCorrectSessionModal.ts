import { useLinkUserAndVehicleToSession } from '@/attendant/sessions/vehicles/useLinkUserAndVehicleToSession';
import { useErrorHandler, useModal } from '@/core';
import { useInNameOf } from '@/features/checkout/paying/useInNameOf';
import { findAddedVehicle } from '@/features/garage/findAddedVehicle';
import { type LicensePlate, useAddVehicleByAccountId } from '@/features/garage/useAddVehicleByAccountId';

export type AddVehicleToCustomer = (plate: LicensePlate, userId: string, accountId: string) => Promise<unknown>;

/** Gives a car that is at the lane to a customer who isn't served yet. Failures are shown. */
export function useAddVehicleActionsCorrectSessionModal(tunnelSessionId: string) {
  const { addVehicleByLicensePlate } = useAddVehicleByAccountId();
  const inNameOf = useInNameOf();
  const link = useLinkUserAndVehicleToSession();
  const handleError = useErrorHandler();
  const { showError } = useModal();

  const addVehicleLicensePlateOnly: AddVehicleToCustomer = async (plate, userId, accountId) => {
    const account = await addVehicleByLicensePlate(
      { ...plate, accountId, is_temp_tag: false },
      inNameOf({ userId, accountId }),
    );
    const added = findAddedVehicle(
      account,
      known =>
        known.license_plate_number === plate.license_plate_number &&
        known.license_plate_state === plate.license_plate_state,
    );
    if (added) await link({ tunnelSessionId, vehicleId: added.vehicleId, userId });
    else showError('Something went wrong when trying to add your vehicle, please contact support');
  };

  return {
    addVehicleLicensePlateOnly: (...vehicle: Parameters<AddVehicleToCustomer>) =>
      addVehicleLicensePlateOnly(...vehicle).catch((error: unknown) => handleError(error)),
  };
}
