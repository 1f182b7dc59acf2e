import { use } from 'react';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { EAttendantWizardScreens } from './EAttendantWizardScreens';
import { useAttendantWizardNavigation } from './useAttendantNavigation';

/** Where the management of the served car leads. */
export function useManageVehicleNavActionsAttendantApp() {
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  const { setVehicleInitialValues } = use(EvoxDataContext);
  const navigation = useAttendantWizardNavigation();
  const openGarage = (screen: EGarageScreens.ModifyVehicle | EGarageScreens.ScanRFID) =>
    navigation.navigate(EAttendantWizardScreens.Garage, { screen, params: undefined });

  return {
    navToMembership: () => navigation.navigate(EAttendantWizardScreens.SelectPlan),
    navToTransfer() {
      const { id, year, make, model, body, color, accountVehicle } = currentGarageVehicle;
      const { license_plate_state, license_plate_number, vin } = accountVehicle.vehicle ?? {};
      const values = { year, make, model, body, color, license_plate_state, license_plate_number, vin, vehicle_id: id };
      setVehicleInitialValues(values, true);
      openGarage(EGarageScreens.ModifyVehicle);
    },
    navToWashScreen: () => navigation.navigate(EAttendantWizardScreens.SelectWash),
    navToManageMembeship: () => navigation.navigate(EAttendantWizardScreens.ManageMembership),
    navToCaptureRFID: () => openGarage(EGarageScreens.ScanRFID),
  };
}
