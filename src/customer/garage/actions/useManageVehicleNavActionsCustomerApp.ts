import { useNavigateToUserSettingsCustomerApp } from '@/customer/settings/useNavigateToUserSettingsCustomerApp';
import type { VehicleNavigation } from '@/features/garage/actions/VehicleNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EGarageScreens } from '@/features/navigation/EGarageScreens';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { EUserSettingsScreens } from '@/ui';

export function useManageVehicleNavActionsCustomerApp(): VehicleNavigation {
  const navigation = useRootNavigation();
  const { navToUserSettings } = useNavigateToUserSettingsCustomerApp();
  const { license_plate_number, license_plate_state } =
    useGarageContext().selectedVehicle?.accountVehicle.vehicle ?? {};

  return {
    navToMembership: () =>
      navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params: { skipVehicleSelection: true } }),
    navToTransfer: () =>
      navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.ModifyVehicle, params: undefined }),
    navToWashScreen: () =>
      navigation.navigate(ERootScreens.Root, {
        screen: 'Wash',
        params: { screen: 'Initial', params: { autoSelectWashService: false, washTypeId: undefined } },
      }),
    navToCaptureRFID: () =>
      navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.ScanRFID, params: undefined }),
    navToManageMembeship: () => navToUserSettings({ screen: EUserSettingsScreens.ManageMembership, params: undefined }),
    navToMigrateMembership: () =>
      navigation.navigate(ERootScreens.MigrateExistingPlanRoot, {
        screen: 'MembershipLookup',
        params: {
          licensePlateNumber: license_plate_number ?? undefined,
          licensePlateState: license_plate_state ?? undefined,
        },
      }),
  };
}
