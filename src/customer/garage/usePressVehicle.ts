import { Keyboard } from 'react-native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { GarageHomeParams } from '@/customer/routes/GarageParamList';
import { EPrepaidPromotionScreen } from '@/customer/routes/PrepaidPromotionsParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { EUserSettingsScreens, useAction } from '@/ui';
import { useHasManageGaragePermissionsCustomerApp } from './useHasManageGaragePermissionsCustomerApp';

export interface PressVehicleOptions extends Pick<GarageHomeParams, 'prepaidPlanData' | 'selectMode' | 'origin'> {
  /** In place of where the garage would lead. */
  onSelectCustom?: () => void;
}

/** What a press on a vehicle does: it selects the vehicle, and then leads to what the garage was opened for. */
export function usePressVehicle({
  selectMode = ESelectMode.Manage,
  origin = ERootScreens.GarageRoot,
  prepaidPlanData,
  onSelectCustom,
}: PressVehicleOptions) {
  const { selectVehicle } = useGarageContext();
  const { account, isFleetChargePerVehicle } = useAccountData();
  const canManage = useHasManageGaragePermissionsCustomerApp();
  const navigation = useRootNavigation();

  const destinations: Record<ESelectMode, () => void> = {
    [ESelectMode.Manage]: () => {},
    // Only staff choose for that.
    [ESelectMode.AccountActions]: () => {},
    [ESelectMode.GoBack]: () =>
      prepaidPlanData
        ? navigation.navigate(ERootScreens.PrepaidWashesRoot, {
            screen: EPrepaidPromotionScreen.RedeemPlan,
            params: prepaidPlanData,
          })
        : navigation.goBack(),
    [ESelectMode.Wash]: () => {
      const params = { autoSelectWashService: true, washTypeId: undefined };
      navigation.navigate(ERootScreens.Root, { screen: 'Wash', params: { screen: 'Initial', params, pop: true } });
    },
  };
  const goOn = onSelectCustom ?? destinations[selectMode];

  const openVehicle = () => {
    const open = (params?: { disableRemoveVehicle: boolean; disableUpdateVehicle: boolean }) =>
      origin === ERootScreens.UserSettings
        ? navigation.navigate(origin, { screen: EUserSettingsScreens.EditVehicle, params })
        : navigation.navigate(origin, { screen: EGarageScreens.EditVehicle, params });

    if (onSelectCustom) onSelectCustom();
    else if (canManage && selectMode === ESelectMode.Manage) open();
    else if (isFleetChargePerVehicle) open({ disableRemoveVehicle: true, disableUpdateVehicle: true });
    else goOn();
  };

  return useAction(async ({ id, accountVehicle }: GarageVehicle, isSelected: boolean) => {
    if (isSelected) {
      if (id === null || prepaidPlanData) goOn();
      else openVehicle();
      return;
    }
    Keyboard.dismiss();
    await selectVehicle(id, accountVehicle.vehicle?.account_id ?? account.external_id__c);
    // Whoever has left meanwhile is not to be led anywhere.
    if (navigation.isFocused()) goOn();
  }, 'We could not select this vehicle. Please try again.').run;
}
