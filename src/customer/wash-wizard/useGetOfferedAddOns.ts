import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useGarageContext } from '@/features/garage/GarageContext';
import { filterAddOnsForFleetAndMembers } from '@/features/wash-choice/addOnFilters';

/** Gives those of some add-ons that the customer may buy for the selected vehicle. */
export function useGetOfferedAddOns() {
  const { isFleet, isFleetPayPerWash } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  return (addOns?: AddOn[] | null) =>
    filterAddOnsForFleetAndMembers(addOns ?? [], isFleet, isFleetPayPerWash, selectedVehicle, false);
}
