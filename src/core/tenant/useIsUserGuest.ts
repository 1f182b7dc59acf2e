import { useBrandingContext } from '@/core/theme/BrandingContext';

/** Whether this is the user who stands for everybody without an account. Not every tenant has one. */
export function useIsUserGuest(userId?: string | null) {
  const hasAccount = useHasAccount();
  return !!userId && !hasAccount(userId);
}

/** Tells whether there is a user, and it isn't the guest. */
export function useHasAccount() {
  const guestUserId = useBrandingContext().attendantModeConfiguration?.guest_user_id;
  return (userId?: string | null) => !!userId && userId !== guestUserId;
}
