import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';

/** Does for the selected account what its way of charging calls for. */
export function useAccountApproachCustomerApp() {
  return useAccountApproachGlobal(useAccountData().accountApproach);
}
