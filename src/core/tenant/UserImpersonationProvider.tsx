import { Fragment, type PropsWithChildren, use, useState } from 'react';
import { AuthContext } from '@/core/auth/AuthContext';
import { useOwnedState } from '@/core/state/useOwnedState';
import { canActForOthers } from './canActForOthers';
import { useImpersonationModeContext } from './ImpersonationModeContext';
import { useAppModeContext } from './ModeContext';
import { UserImpersonationContextProvider } from './UserImpersonationContext';

/** Lets staff act for the customer whom they asked for, as long as their role allows it. */
export function UserImpersonationProvider({ children }: PropsWithChildren) {
  const { appMode } = useAppModeContext();
  const { userId } = useImpersonationModeContext();
  const auth = use(AuthContext);

  const canImpersonateUser = canActForOthers(auth);
  const impersonatingUserId = canImpersonateUser ? userId : undefined;

  const [showImpersonateBar, setShowImpersonateBar] = useOwnedState(impersonatingUserId, false);
  // Set while drawing and nowhere else, as React could forget it otherwise.
  const [previousId, setPreviousId] = useState(impersonatingUserId);
  const [visits, setVisits] = useState(0);

  if (impersonatingUserId !== previousId) {
    setPreviousId(impersonatingUserId);
    // The customer app starts afresh, so that nothing of the customer is left in it.
    if (!impersonatingUserId && appMode === 'Customer') setVisits(visits + 1);
  }

  return (
    <UserImpersonationContextProvider
      value={{
        canImpersonateUser,
        impersonatingUserId,
        userKey: impersonatingUserId ?? auth.authUser?.getUsername(),
        showImpersonateBar,
        setShowImpersonateBar,
      }}
    >
      <Fragment key={visits}>{children}</Fragment>
    </UserImpersonationContextProvider>
  );
}
