import { type PropsWithChildren, use, useState } from 'react';
import { AuthContext } from '@/core/auth/AuthContext';
import { useBrandingContext } from '@/core/theme/BrandingContext';
import { canActForOthers } from './canActForOthers';
import { type GuestUserState, GuestUserStateProvider } from './GuestUserState';
import { ImpersonationModeContextProvider } from './ImpersonationModeContext';
import { type AppMode, useAppModeContext } from './ModeContext';
import { useIsUserGuest } from './useIsUserGuest';

/** Holds for whom staff ask to act. That ends with their sign-in and with the app in which they asked. */
export function ImpersonationModeProvider({ children }: PropsWithChildren) {
  const auth = use(AuthContext);
  const { appMode } = useAppModeContext();
  const guestUserId = useBrandingContext().attendantModeConfiguration?.guest_user_id;
  const [target, setTarget] = useState<{ userId: string; appMode: AppMode }>();
  const isGuest = useIsUserGuest(target?.userId);
  const [guestUser, setGuestUser] = useState<GuestUserState>({});

  // Not left to an effect: nothing may be drawn or asked for the customer once this holds.
  if (target && (!auth.loggedIn || target.appMode !== appMode)) setTarget(undefined);

  const enterUserImpersonationMode = (userId: string) => {
    if (!canActForOthers(auth)) throw new Error('User impersonation is not available due to lack of permissions.');
    if (!userId) throw new Error('User ID must exist to impersonate a user.');
    setTarget({ userId, appMode });
  };
  const enterGuestMode = () => {
    if (guestUserId) enterUserImpersonationMode(guestUserId);
    else console.warn('Cannot enter guest mode. Guest User Id must have a value in portal configuration.');
  };

  return (
    <ImpersonationModeContextProvider
      value={{
        impersonationMode: isGuest ? 'Guest' : target ? 'User' : 'None',
        userId: target?.userId,
        enterUserImpersonationMode,
        enterGuestMode,
        stopImpersonation: () => setTarget(undefined),
      }}
    >
      <GuestUserStateProvider initial={guestUser} set={setGuestUser}>
        {children}
      </GuestUserStateProvider>
    </ImpersonationModeContextProvider>
  );
}
