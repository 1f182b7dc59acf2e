import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useHasWashTab } from '@/customer/routes/useHasWashTab';
import { useNavigateToUserSettingsCustomerApp } from '@/customer/routes/useNavigateToUserSettingsCustomerApp';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { VehicleNavigation } from '@/features/garage/actions/VehicleNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EUserSettingsScreens } from '@/ui';

export function useManageVehicleNavActionsCustomerApp(): VehicleNavigation {
  const navigation = useRootNavigation();
  const { navToUserSettings } = useNavigateToUserSettingsCustomerApp();
  const { selectedVehicle } = useGarageContext();
  const hasWashTab = useHasWashTab();
  const { license_plate_number, license_plate_state } = selectedVehicle?.accountVehicle.vehicle ?? {};

  return {
    navToMembership: () =>
      navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params: { skipVehicleSelection: true } }),
    navToTransfer: () =>
      navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.ModifyVehicle, params: undefined }),
    navToWashScreen: hasWashTab
      ? () =>
          navigation.navigate(ERootScreens.Root, {
            screen: 'Wash',
            params: { screen: 'Initial', params: { autoSelectWashService: false, washTypeId: undefined } },
          })
      : undefined,
    navToCaptureRFID: () =>
      navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.ScanRFID, params: undefined }),
    navToManageMembeship: () => navToUserSettings({ screen: EUserSettingsScreens.ManageMembership, params: undefined }),
    navToMigrateMembership: () =>
      navigation.navigate(ERootScreens.MigrateExistingPlanRoot, {
        screen: EMigrationScreens.MembershipLookup,
        params: {
          licensePlateNumber: license_plate_number ?? undefined,
          licensePlateState: license_plate_state ?? undefined,
        },
      }),
  };
}
