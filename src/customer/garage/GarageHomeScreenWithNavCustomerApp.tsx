import { useRoute } from '@react-navigation/native';
import type { GarageHomeParams } from '@/customer/routes/GarageParamList';
import { ESelectMode } from '@/features/garage/ESelectMode';
import { GarageHomeCustomerApp } from './GarageHomeCustomerApp';
import { getVehicleFilter } from './getVehicleFilter';
import { useIsInOwnGarage } from './useIsInOwnGarage';

/** The garage as a route: the garage's own, a tab, and an entry of the menu and of the settings. */
export function GarageHomeScreenWithNavCustomerApp() {
  const params: GarageHomeParams = useRoute().params ?? {};
  const { selectMode = ESelectMode.Manage, origin, allowAddVehicle, filterMode, prepaidPlanData } = params;
  const isWanted = getVehicleFilter(filterMode);
  const isInOwnGarage = useIsInOwnGarage();

  return (
    <GarageHomeCustomerApp
      selectMode={selectMode}
      origin={origin}
      prepaidPlanData={prepaidPlanData}
      showAddVehicle={allowAddVehicle ?? selectMode === ESelectMode.Manage}
      vehicleFilter={prepaidPlanData ? vehicle => isInOwnGarage(vehicle) && (isWanted?.(vehicle) ?? true) : isWanted}
    />
  );
}
