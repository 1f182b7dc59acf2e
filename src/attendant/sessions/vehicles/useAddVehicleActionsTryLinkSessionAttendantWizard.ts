import { useServed } from '@/attendant/acting-for/ServedContext';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useHasAccount, type VehicleRecord } from '@/core';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useAddVehicleActionsBaseAttendantWizard } from './useAddVehicleActionsBaseAttendantWizard';
import { useLinkUserAndVehicleToSession } from './useLinkUserAndVehicleToSession';

/** Adds and changes vehicles on the way of a sale. Where the cameras didn't know the car, it's the one that is added. */
export function useAddVehicleActionsTryLinkSessionAttendantWizard() {
  const { loading, ...actions } = useAddVehicleActionsBaseAttendantWizard();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const { vehicleId } = useVehicleContextAttendantApp();
  const hasAccount = useHasAccount();
  const { getServed } = useServed();
  const link = useLinkUserAndVehicleToSession();

  const linkThen = (goOn: () => unknown) => async (vehicle: VehicleRecord) => {
    if (selectedTunnelSession && !selectedTunnelSession.vehicleData.vehicleId) {
      const tunnelSessionId = selectedTunnelSession.sessionData.id;
      const { userId } = getServed().customer ?? {};
      const owner = hasAccount(userId) ? { userId } : undefined;
      await link({ tunnelSessionId, ...owner, vehicleId: vehicle.id }, { isSale: true });
    }
    await goOn();
  };

  return {
    loading,
    addVehicle: (values: VehicleFormValues | undefined, goOn: () => unknown, doesNotHaveLicensePlate?: boolean) =>
      actions.addVehicle(values, linkThen(goOn), doesNotHaveLicensePlate),
    addVehicleLicensePlateOnly: (plate: LicensePlate & { is_temp_tag?: boolean | null }, goOn: () => unknown) =>
      actions.addVehicleLicensePlateOnly(plate, linkThen(goOn)),
    addVehicleNoPlateRfidOnly: (values: VehicleFormValues, goOn: () => unknown) =>
      actions.addVehicleNoPlateRfidOnly(values, linkThen(goOn)),
    modifyVehicle: (values: VehicleFormValues, goOn: () => unknown) => actions.modifyVehicle(values, vehicleId, goOn),
    modifyVehicleLicensePlateOnly: (plate: LicensePlate, goOn: () => unknown) =>
      actions.modifyVehicleLicensePlateOnly(plate, vehicleId, goOn),
    modifyVehicleNoPlateRfidOnly: (values: VehicleFormValues, goOn: () => unknown) =>
      actions.modifyVehicleNoPlateRfidOnly(values, vehicleId, goOn),
  };
}
