import { useAccountDataUnsafeIfNoContextAttendantApp } from '@/attendant/acting-for/accountData';
import { useAccountSharingGlobal } from '@/features/account-sharing/useAccountSharingGlobal';

/** With whom the customer's account is shared, and what may be changed about that. */
export function useAccountSharingAttendantApp() {
  return useAccountSharingGlobal(useAccountDataUnsafeIfNoContextAttendantApp());
}
