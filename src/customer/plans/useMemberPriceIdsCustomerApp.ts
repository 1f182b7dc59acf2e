import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useMemberPriceIds } from '@/features/plans/membership/useMemberPriceIds';

/** The price of the customer's membership, or of the selected vehicle's. */
export function useMemberPriceIdsCustomerApp() {
  const { currentUser, isChargePerVehicle } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  return useMemberPriceIds({ currentUser, isChargePerVehicle, selectedVehicle: selectedVehicle?.accountVehicle });
}
