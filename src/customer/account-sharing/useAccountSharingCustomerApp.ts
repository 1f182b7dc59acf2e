import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountSharingGlobal } from '@/features/account-sharing/useAccountSharingGlobal';

/** With whom the selected account is shared, and what may be changed about that. */
export function useAccountSharingCustomerApp() {
  return useAccountSharingGlobal(useAccountData());
}
