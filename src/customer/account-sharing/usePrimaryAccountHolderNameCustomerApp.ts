import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { usePrimaryAccountHolderNameGlobal } from '@/features/accounts/usePrimaryAccountHolderNameGlobal';

export function usePrimaryAccountHolderNameCustomerApp() {
  return usePrimaryAccountHolderNameGlobal(useAccountData().isEmployee);
}
