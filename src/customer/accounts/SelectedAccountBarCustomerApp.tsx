import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import {
  SelectedAccountBarGlobal,
  type SelectedAccountBarGlobalProps,
} from '@/features/accounts/SelectedAccountBarGlobal';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useAccountData } from './AccountDataContext';
import { useAccountsContext } from './AccountsContext';
import { useAccountPickerBottomSheetCustomerApp } from './useAccountPickerBottomSheetCustomerApp';

interface SelectedAccountBarProps
  extends Omit<
    SelectedAccountBarGlobalProps,
    'accountName' | 'selectedVehicle' | 'isViewAll' | 'openAccountPicker' | 'onSelectedVehicleClick'
  > {
  /** Lets the current vehicle be pressed. */
  allowEditMode?: boolean;
  /** Leaves out the accounts that others share with the user. */
  onlyShowEditable?: boolean;
  /** In place of editing the vehicle. */
  onSelectedVehicleClickOverride?: () => void;
}

/** Says which of the customer's accounts a screen is about, and lets them choose another one. */
export function SelectedAccountBarCustomerApp({
  allowEditMode = false,
  allowViewAll = false,
  onlyShowEditable = false,
  onSelectedVehicleClickOverride,
  ...bar
}: SelectedAccountBarProps) {
  const { account, isPrimaryAccountHolder } = useAccountData();
  const { loadingContext } = useAccountsContext();
  const { selectedVehicle, isViewAll } = useGarageContext();
  const { openAccountPickerWithEdit } = useAccountPickerBottomSheetCustomerApp();
  const navigation = useRootNavigation();

  const editVehicle = () => {
    if (!selectedVehicle || !isPrimaryAccountHolder) return;
    navigation.navigate(ERootScreens.GarageRoot, { screen: EGarageScreens.EditVehicle, params: undefined });
  };

  return (
    <SelectedAccountBarGlobal
      loadingAccount={loadingContext}
      {...bar}
      accountName={account.name}
      selectedVehicle={selectedVehicle}
      isViewAll={isViewAll}
      allowViewAll={allowViewAll}
      openAccountPicker={() => openAccountPickerWithEdit({ showViewAll: allowViewAll, onlyShowEditable })}
      onSelectedVehicleClick={allowEditMode ? (onSelectedVehicleClickOverride ?? editVehicle) : undefined}
    />
  );
}
