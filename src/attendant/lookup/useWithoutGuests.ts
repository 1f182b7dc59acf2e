import { useBrandingContext, useHasAccount } from '@/core';

/** Leaves out the users who stand for everybody, be it at the counter or at a kiosk. */
export function useWithoutGuests() {
  const kioskGuestId = useBrandingContext().info?.kiosk_guest_user_id;
  const hasAccount = useHasAccount();
  return <User extends { external_id__c: string }>(users: User[]) =>
    users.filter(({ external_id__c: id }) => hasAccount(id) && id !== kioskGuestId);
}
