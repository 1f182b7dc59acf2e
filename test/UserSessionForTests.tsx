import { type PropsWithChildren, use, useEffect, useEffectEvent } from 'react';
import { ApiContext, USE_DEFAULT_ACCOUNT_HEADER, useZudUser } from '@/core';
import { useUserOperations } from '@/customer/session/useUserOperations';
import { UserContextProvider } from '@/customer/user/UserContext';
import { type Session, SessionForTests } from './SessionForTests';

/**
 * Someone signed in to the sandbox, on their default account. Its children appear when the user is found. For what
 * stands in the place of the app's own providers; for whole screens there is `inCustomerApp`.
 */
export function UserSessionForTests({ children, ...session }: PropsWithChildren<Session>) {
  return (
    <SessionForTests {...session}>
      <UserGate>{children}</UserGate>
    </SessionForTests>
  );
}

function UserGate({ children }: PropsWithChildren) {
  const { accountIdHeader, setAccountIdHeader } = use(ApiContext);
  const user = useZudUser(NOT_SHOWN);
  const operations = useUserOperations(user);
  const { zudUserContext, authMobileUser, tryFindUser } = user;

  const hasHeader = accountIdHeader !== undefined;
  const start = useEffectEvent(() => {
    if (hasHeader) tryFindUser();
    else setAccountIdHeader(USE_DEFAULT_ACCOUNT_HEADER);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user is looked for once there is a header
  useEffect(() => start(), [hasHeader]);

  return (
    zudUserContext && (
      <UserContextProvider
        value={{
          ...user,
          ...operations,
          zudUserContext,
          currentMobileUser: zudUserContext.mobileUser,
          authMobileUser,
          firstLogin: false,
        }}
      >
        {children}
      </UserContextProvider>
    )
  );
}

const NOT_SHOWN = { setLoadingZudConext: () => {}, setIsError: () => {} };
