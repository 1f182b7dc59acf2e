import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useFindExistingVehicleGlobal } from '@/features/vehicle-form/license-plate/useFindExistingVehicleGlobal';

export function useFindExistingVehicleCustomerApp() {
  return useFindExistingVehicleGlobal(useAccountsContext().accountContext.accountVehicles);
}
