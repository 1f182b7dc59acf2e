import { useAccountManagerVehicleEndpoints } from '@/features/garage/useAccountManagerVehicleEndpoints';
import { useServed } from './ServedContext';
import { useUserContextAttendantApp } from './UserContextAttendantApp';
import { useAccountChange } from './useAccountChange';
import { useVehicleContextAttendantApp } from './VehicleContextAttendantApp';

/** Takes the car that is served off its account. */
export function useRemoveVehicleAttendantApp() {
  const { removeVehicle } = useAccountManagerVehicleEndpoints();
  const changeAccount = useAccountChange();
  const { getServed } = useServed();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { currentVehicle, setVehicleId } = useVehicleContextAttendantApp();

  const removeSelectedVehicleInStorage = async () => {
    if (!currentVehicle) return;
    const { vehicleId, vehicle } = currentVehicle;
    const others = impersonatedUserZudContext?.accountContext.accountVehicles ?? [];

    await changeAccount(() => removeVehicle(vehicle.account_id, vehicleId));
    if (getServed().vehicleId !== vehicleId) return;
    setVehicleId(others.find(other => other.vehicleId !== vehicleId)?.vehicleId);
  };

  return {
    removeSelectedVehicleInStorage,
    /** Only where it was added without plate, details and plan: nobody would know it again. */
    async removeSkippedVehicleInStorage() {
      const isSkipped =
        currentVehicle?.vehicle.vif_id === -1 &&
        !currentVehicle.subscription?.id &&
        !currentVehicle.vehicle.license_plate_number;
      if (isSkipped) await removeSelectedVehicleInStorage();
    },
  };
}
