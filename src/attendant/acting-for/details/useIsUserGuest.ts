import { useBrandingContext } from '@/core';

/** Whether this is the user who stands for everybody without an account. */
export function useIsUserGuest(userId?: string | null) {
  const guestUserId = useBrandingContext().attendantModeConfiguration?.guest_user_id;
  return !!guestUserId && userId === guestUserId;
}
