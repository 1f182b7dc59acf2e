import { Keyboard } from 'react-native';
import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useHasManageGaragePermissionsAttendantApp } from '@/attendant/garage/useHasManageGaragePermissionsAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import type { EditVehicleParams } from '@/features/garage/manage/EditVehicleParams';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { resetToOnly } from '@/ui';

const { AccountActions, Garage, SelectWash } = EAttendantWizardScreens;

/** What a press on a vehicle does: it is served from then on, and staff go on to what the garage was opened for. */
export function usePressVehicleAttendantApp(selectMode: ESelectMode) {
  const { setVehicleId } = useVehicleContextAttendantApp();
  const { isFleetChargePerVehicle } = useAccountDataNullableAttendantApp();
  const mayManage = useHasManageGaragePermissionsAttendantApp();
  const navigation = useAttendantWizardNavigation();

  const destinations: Record<ESelectMode, () => void> = {
    [ESelectMode.Manage]: () => {},
    [ESelectMode.GoBack]: () => navigation.goBack(),
    [ESelectMode.Wash]: () => navigation.navigate(SelectWash),
    // Nothing of how the customer was found lies beneath it.
    [ESelectMode.AccountActions]: () =>
      navigation.getParent()?.dispatch(resetToOnly(AccountActions, { showAccountPicker: false, hideBackButton: true })),
  };

  const manage = (vehicle: GarageVehicle) => {
    const open = (params?: EditVehicleParams) =>
      navigation.navigate(Garage, { screen: EGarageScreens.EditVehicle, params });

    if (vehicle.id === null) return;
    if (mayManage) open();
    // The fleet itself decides on its vehicles.
    else if (isFleetChargePerVehicle) open({ disableRemoveVehicle: true, disableUpdateVehicle: true });
    else navigation.goBack();
  };

  return (vehicle: GarageVehicle, isSelected: boolean) => {
    if (isSelected && selectMode === ESelectMode.Manage) return manage(vehicle);
    Keyboard.dismiss();
    // Also where the app had taken it by itself, and for the guest car.
    setVehicleId(vehicle.id, { isVehicleChosen: true });
    destinations[selectMode]();
  };
}
