import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useGarageContext } from '@/features/garage/GarageContext';
import { filterAddOnsForFleetAndMembers } from '@/features/wash-choice/addOnFilters';

/** Those of a wash's add-ons that the customer may buy for the selected vehicle. */
export function useOfferedAddOns(addOns?: AddOn[] | null) {
  const { isFleet, isFleetPayPerWash } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  return addOns && filterAddOnsForFleetAndMembers(addOns, isFleet, isFleetPayPerWash, selectedVehicle, false);
}
