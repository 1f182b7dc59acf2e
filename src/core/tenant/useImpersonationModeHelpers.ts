import { useImpersonationModeContext } from './ImpersonationModeContext';

export function useImpersonationModeHelpers() {
  const { impersonationMode } = useImpersonationModeContext();
  return {
    /** Staff serve someone without an account. */
    isGuestMode: impersonationMode === 'Guest',
    /** Nobody acts for anyone else. */
    isAppMode: impersonationMode === 'None',
    /** Staff act for a customer. */
    isUserImpersonateMode: impersonationMode === 'User',
  };
}
