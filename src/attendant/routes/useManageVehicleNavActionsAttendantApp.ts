import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { EAttendantWizardScreens } from './EAttendantWizardScreens';
import { useAttendantWizardNavigation } from './useAttendantNavigation';

/** Where the management of the served car leads. */
export function useManageVehicleNavActionsAttendantApp() {
  const navigation = useAttendantWizardNavigation();
  const openGarage = (screen: EGarageScreens.ModifyVehicle | EGarageScreens.ScanRFID) =>
    navigation.navigate(EAttendantWizardScreens.Garage, { screen, params: undefined });

  return {
    navToMembership: () => navigation.navigate(EAttendantWizardScreens.SelectPlan),
    navToTransfer: () => openGarage(EGarageScreens.ModifyVehicle),
    navToWashScreen: () => navigation.navigate(EAttendantWizardScreens.SelectWash),
    navToManageMembeship: () => navigation.navigate(EAttendantWizardScreens.ManageMembership),
    navToCaptureRFID: () => openGarage(EGarageScreens.ScanRFID),
  };
}
