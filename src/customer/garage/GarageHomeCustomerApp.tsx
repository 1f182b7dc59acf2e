import { memo, type RefObject } from 'react';
import { useToRef } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { SelectedAccountBarCustomerApp } from '@/customer/accounts/SelectedAccountBarCustomerApp';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { EGarageScreens } from '@/features/garage/EGarageScreens';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { GarageHomeScreenGlobal } from '@/features/garage/list/GarageHomeScreenGlobal';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { useHasManageGaragePermissionsCustomerApp } from './useHasManageGaragePermissionsCustomerApp';
import { type PressVehicleOptions, usePressVehicle } from './usePressVehicle';
import { VehicleDetailsWithPressableCustomerApp } from './VehicleDetailsWithPressableCustomerApp';

interface GarageHomeCustomerAppProps extends PressVehicleOptions {
  hideAccountBar?: boolean;
  hideGuestVehicle?: boolean;
  showAddVehicle?: boolean;
  vehicleFilter?: (vehicle: GarageVehicle) => boolean;
}

/** The customer's vehicles, to manage them or to pick one. */
export function GarageHomeCustomerApp({
  hideAccountBar = false,
  hideGuestVehicle = false,
  showAddVehicle = true,
  vehicleFilter,
  ...options
}: GarageHomeCustomerAppProps) {
  const { loadingContext, refreshContext } = useAccountsContext();
  const { isFleetChargePerVehicle, allowPayPerWashOnAccount } = useAccountData();
  const canManage = useHasManageGaragePermissionsCustomerApp();
  const pressVehicle = useToRef(usePressVehicle(options));
  const navigation = useRootNavigation();
  const isManaging = (options.selectMode ?? ESelectMode.Manage) === ESelectMode.Manage;

  const renderAccountBar = () => (
    <SelectedAccountBarCustomerApp allowEditMode={canManage && isManaging} allowViewAll showSelectedVehicle />
  );

  return (
    <GarageHomeScreenGlobal
      renderVehicleDetails={(vehicle, isSelected) => (
        <VehicleRow vehicle={vehicle} isSelected={isSelected} pressVehicle={pressVehicle} />
      )}
      renderAccountBar={hideAccountBar ? undefined : renderAccountBar}
      refreshGarage={() => refreshContext(false)}
      loadingExternal={loadingContext}
      vehicleFilter={vehicleFilter}
      // Nobody pays for a single wash there.
      hideGuestVehicle={hideGuestVehicle || (isFleetChargePerVehicle && !allowPayPerWashOnAccount)}
      isPrepaidRedemption={Boolean(options.prepaidPlanData)}
      showAddVehicle={canManage && showAddVehicle}
      navToGarageAddScreen={() =>
        navigation.navigate(ERootScreens.GarageRoot, {
          screen: EGarageScreens.AddVehicle,
          params: { goToPlanSignupOnComplete: isManaging },
        })
      }
    />
  );
}

interface VehicleRowProps {
  vehicle: GarageVehicle;
  isSelected: boolean;
  pressVehicle: RefObject<ReturnType<typeof usePressVehicle>>;
}

/** The list draws its rows outside the compiler's reach, all of them with each page of vehicles. */
const VehicleRow = memo(({ vehicle, isSelected, pressVehicle }: VehicleRowProps) => (
  <VehicleDetailsWithPressableCustomerApp
    garageVehicle={vehicle}
    isSelected={isSelected}
    onPress={() => pressVehicle.current(vehicle, isSelected)}
  />
));
