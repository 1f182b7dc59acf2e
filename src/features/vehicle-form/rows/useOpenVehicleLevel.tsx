import { EVehicleFormRouteName } from '@/features/vehicle-form/EVehicleFormRouteName';
import { useVehicleFormBottomSheet } from '@/features/vehicle-form/sheets/useVehicleFormBottomSheet';
import { VehicleFormCustomInput } from '@/features/vehicle-form/sheets/VehicleFormCustomInput';
import { useVehicleFormRoutes } from '@/features/vehicle-form/useVehicleFormRoutes';
import type { VehicleLevel } from '@/features/vehicle-form/vehicleLevels';

/** Opens the list of a level. Below an own entry the vehicle data has none: there the own input opens at once. */
export function useOpenVehicleLevel() {
  const nav = useVehicleFormRoutes();
  const openMakeInput = useVehicleFormBottomSheet(<VehicleFormCustomInput field="make" nav={nav} />);
  const openModelInput = useVehicleFormBottomSheet(<VehicleFormCustomInput field="model" nav={nav} />);
  const openScreen = (screen: EVehicleFormRouteName) => nav.navigate('VehicleForm', { screen });

  return (level: VehicleLevel, isBelowOwnEntry: boolean) => {
    if (!isBelowOwnEntry) openScreen(LISTS[level]);
    else if (level === 'make') openMakeInput();
    else if (level === 'model') openModelInput();
    else openScreen(level === 'body' ? EVehicleFormRouteName.BodiesCustom : EVehicleFormRouteName.ColorsCustom);
  };
}

const LISTS: Record<VehicleLevel, EVehicleFormRouteName> = {
  year: EVehicleFormRouteName.Years,
  make: EVehicleFormRouteName.Makes,
  model: EVehicleFormRouteName.Models,
  body: EVehicleFormRouteName.Bodies,
  color: EVehicleFormRouteName.Colors,
};
