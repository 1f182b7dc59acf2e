import { use, useState } from 'react';
import {
  ApiContext,
  DevLogger,
  USE_DEFAULT_ACCOUNT_HEADER,
  useAccountIdStore,
  useAsync,
  useBrandingContext,
  useGuestUserState,
  useImpersonationModeContext,
  useImpersonationModeHelpers,
  useUserImpersonation,
  type useZudUser,
} from '@/core';

type ZudUser = Pick<ReturnType<typeof useZudUser>, 'zudUserContext' | 'switchZudContext' | 'switchToDefaultZudContext'>;

/**
 * Names the account on which a user's requests act, as soon as it is known whose they are: the one that the user has
 * selected last on this device, else their default account.
 */
export function useAccountOfRequests({ zudUserContext, switchZudContext, switchToDefaultZudContext }: ZudUser) {
  const { setAccountIdHeader } = use(ApiContext);
  const { userKey } = useUserImpersonation();
  const { isGuestMode } = useImpersonationModeHelpers();
  const { stopImpersonation } = useImpersonationModeContext();
  const guestUserId = useBrandingContext().attendantModeConfiguration?.guest_user_id;
  const [{ guestUserContext }, mergeGuestUser] = useGuestUserState();
  const accountIds = useAccountIdStore();
  const [isAccountNamed, setIsAccountNamed] = useState(false);

  const switchToGuest = async () => {
    if (!guestUserId) {
      DevLogger.warn('Guest user info not provided. Cannot get guest user context.');
      return;
    }
    const context = guestUserContext ?? (await switchToDefaultZudContext(guestUserId));
    if (!context) {
      DevLogger.warn('Could not retrieve guest context');
      return;
    }
    mergeGuestUser({ guestUserContext: context });
    switchZudContext(context);
  };

  const nameAccount = async (key: string, isDestroyed: () => boolean) => {
    const accountId = await accountIds.get(key);
    if (!isDestroyed()) setAccountIdHeader(accountId || USE_DEFAULT_ACCOUNT_HEADER);
  };

  useAsync(
    async isDestroyed => {
      if (!userKey) return;
      // Reported. Nobody is kept waiting for a guest who can't be loaded.
      if (isGuestMode) await switchToGuest().catch(() => !isDestroyed() && stopImpersonation());
      else if (!zudUserContext) await nameAccount(userKey, isDestroyed);
      if (!isDestroyed()) setIsAccountNamed(true);
    },
    [userKey],
  );

  /** Until then requests may still name an account from before a visit to the attendant app. */
  return { isAccountNamed };
}
