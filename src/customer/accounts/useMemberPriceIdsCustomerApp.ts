import { getMemberPriceIds } from '@/features/accounts/getMemberPriceIds';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useAccountData } from './AccountDataContext';

/** The price of the customer's membership, or of the selected vehicle's. */
export function useMemberPriceIdsCustomerApp() {
  const { currentUser, isChargePerVehicle, accountVehicles } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  // The account knows of a new membership before the garage, which first loads what belongs to its vehicles.
  const vehicle = accountVehicles.find(({ vehicleId }) => vehicleId === selectedVehicle?.id);
  return getMemberPriceIds({
    currentUser,
    isChargePerVehicle,
    selectedVehicle: vehicle ?? selectedVehicle?.accountVehicle,
  });
}
