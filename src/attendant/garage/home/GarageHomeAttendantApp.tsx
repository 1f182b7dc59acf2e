import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { SelectedAccountBarAttendantApp } from '@/attendant/acting-for/accounts/SelectedAccountBarAttendantApp';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useGetAccountsOverview } from '@/attendant/acting-for/useGetAccountsOverview';
import { useHasManageGaragePermissionsAttendantApp } from '@/attendant/garage/useHasManageGaragePermissionsAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useGarageContext } from '@/features/garage/GarageContext';
import { GarageHomeScreenGlobal } from '@/features/garage/list/GarageHomeScreenGlobal';
import { usePressVehicleAttendantApp } from './usePressVehicleAttendantApp';
import { VehicleDetailsWithPressableAttendantApp } from './VehicleDetailsWithPressableAttendantApp';

/** The customer's vehicles, to manage them or to pick one. */
export function GarageHomeAttendantApp({ selectMode }: { selectMode: ESelectMode }) {
  const { loading, impersonationComplete, refreshUserAccountContext } = useUserContextAttendantApp();
  const { isFleetChargePerVehicle, allowPayPerWashOnAccount } = useAccountDataNullableAttendantApp();
  const { selectedVehicle } = useGarageContext();
  const { accounts } = useGetAccountsOverview();
  const mayManage = useHasManageGaragePermissionsAttendantApp() && selectMode === ESelectMode.Manage;
  const pressVehicle = usePressVehicleAttendantApp(selectMode);
  const navigation = useAttendantWizardNavigation();

  return (
    <GarageHomeScreenGlobal
      renderVehicleDetails={(garageVehicle, isSelected) => (
        <VehicleDetailsWithPressableAttendantApp
          accounts={accounts}
          garageVehicle={garageVehicle}
          isSelected={isSelected}
          onPress={() => pressVehicle(garageVehicle, isSelected)}
        />
      )}
      renderAccountBar={() => (
        <SelectedAccountBarAttendantApp
          currentGarageVehicle={selectedVehicle}
          showSelectedVehicle
          allowEditMode={mayManage}
        />
      )}
      refreshGarage={refreshUserAccountContext}
      loadingExternal={loading || !impersonationComplete}
      // Nobody pays for a single wash there.
      hideGuestVehicle={!!isFleetChargePerVehicle && !allowPayPerWashOnAccount}
      showAddVehicle={mayManage}
      navToGarageAddScreen={() =>
        navigation.navigate(EAttendantWizardScreens.Garage, { screen: EGarageScreens.AddVehicle, params: undefined })
      }
    />
  );
}
