import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import {
  SelectedAccountBarGlobal,
  type SelectedAccountBarGlobalProps,
} from '@/features/accounts/SelectedAccountBarGlobal';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useAccountPickerBottomSheetAttendantApp } from './useAccountPickerBottomSheetAttendantApp';

interface SelectedAccountBarProps
  extends Pick<SelectedAccountBarGlobalProps, 'showSelectedVehicle' | 'loadingVehicle' | 'testID'> {
  currentGarageVehicle?: SelectedAccountBarGlobalProps['selectedVehicle'];
  /** Lets the vehicle be pressed. */
  allowEditMode?: boolean;
  /** Leaves out the accounts that others share with the customer. */
  onlyShowEditable?: boolean;
  /** In place of editing the vehicle. */
  onSelectedVehicleClickOverride?: () => void;
}

/** Says which account of the customer a screen is about, and lets staff choose another one. */
export function SelectedAccountBarAttendantApp({
  currentGarageVehicle,
  allowEditMode = false,
  onlyShowEditable = false,
  onSelectedVehicleClickOverride,
  ...bar
}: SelectedAccountBarProps) {
  const { account, isPrimaryAccountHolder } = useAccountDataNullableAttendantApp();
  const { openAccountPicker } = useAccountPickerBottomSheetAttendantApp();
  const navigation = useAttendantWizardNavigation();

  const editVehicle = () => {
    if (!currentGarageVehicle || !isPrimaryAccountHolder) return;
    navigation.navigate(EAttendantWizardScreens.Garage, { screen: EGarageScreens.EditVehicle, params: undefined });
  };

  return (
    <SelectedAccountBarGlobal
      {...bar}
      accountName={account?.name}
      selectedVehicle={currentGarageVehicle}
      openAccountPicker={() => openAccountPicker({ onlyShowEditable })}
      onSelectedVehicleClick={allowEditMode ? (onSelectedVehicleClickOverride ?? editVehicle) : undefined}
    />
  );
}
