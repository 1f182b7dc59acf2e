import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';

/** How staff find the plan that a note is about: by the vehicle's plate, or else by the account's name. */
export function useUserCommentPlanIdentifier() {
  const { account } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  return selectedVehicle?.accountVehicle.vehicle.license_plate_number || account.name;
}
