import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';

/** Does for the customer's account what its way of charging calls for. What has none can't be shared. */
export function useAccountApproachAttendantApp() {
  return useAccountApproachGlobal(useAccountDataNullableAttendantApp().accountApproach ?? undefined);
}
