import type { Sandbox } from '@sandbox/createSandbox';
import { type PropsWithChildren, use, useEffect, useEffectEvent } from 'react';
import {
  ApiContext,
  ApiProvider,
  AuthContext,
  BrandingContextProvider,
  ConfigurationContextProvider,
  ImpersonationModeContextProvider,
  selectBranding,
  USE_DEFAULT_ACCOUNT_HEADER,
  UserImpersonationContextProvider,
  useZudUser,
} from '@/core';
import { UserContextProvider } from '@/customer/user/UserContext';
import { sandbox as currentSandbox } from './sandbox';

type UserSession = {
  sandbox?: Sandbox;
  /** Who is signed in: "family" of the sample people. */
  as: string;
  /** The customer for whom they act. */
  impersonatingUserId?: string;
};

/** Someone signed in to the sandbox, on their default account. Its children appear when the user is found. */
export function UserSessionForTests({
  sandbox = currentSandbox,
  as,
  impersonatingUserId,
  children,
}: PropsWithChildren<UserSession>) {
  const authUser = { getUsername: () => `user-${as}` };
  const auth = {
    ...use(AuthContext),
    initialized: true,
    loggedIn: true,
    authUser,
    getToken: async () => sandbox.signIn(`${as}@dunbrisk.test`).AccessToken,
    rememberSignIn: () => () => true,
  };
  return (
    <ConfigurationContextProvider
      value={{
        app: { currentState: 'active' },
        metadata: { ...sandbox.data.metadata, flags: new Set() },
        hasFeatureFlag: () => false,
      }}
    >
      <AuthContext value={auth}>
        <UserImpersonationContextProvider
          value={{
            canImpersonateUser: true,
            impersonatingUserId,
            userKey: impersonatingUserId ?? authUser.getUsername(),
            showImpersonateBar: false,
            setShowImpersonateBar: () => {},
          }}
        >
          <ImpersonationModeContextProvider
            value={{
              impersonationMode: impersonatingUserId ? 'User' : 'None',
              enterUserImpersonationMode: notHere,
              enterGuestMode: notHere,
              stopImpersonation: notHere,
            }}
          >
            <BrandingContextProvider value={selectBranding({ branding: sandbox.data.branding }, [], 'dunbrisk')}>
              <ApiProvider>
                <UserGate>{children}</UserGate>
              </ApiProvider>
            </BrandingContextProvider>
          </ImpersonationModeContextProvider>
        </UserImpersonationContextProvider>
      </AuthContext>
    </ConfigurationContextProvider>
  );
}

function UserGate({ children }: PropsWithChildren) {
  const { accountIdHeader, setAccountIdHeader } = use(ApiContext);
  const { zudUserContext, authMobileUser, tryFindUser, ...operations } = useZudUser(NOT_SHOWN);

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
          ...operations,
          zudUserContext,
          currentMobileUser: zudUserContext.mobileUser,
          authMobileUser,
          firstLogin: false,
          updateUserInfo: notHere,
          getCanDeleteUserAccount: notHere,
          deleteUserAccount: notHere,
        }}
      >
        {children}
      </UserContextProvider>
    )
  );
}

const NOT_SHOWN = { setLoadingZudConext: () => {}, setIsError: () => {} };

async function notHere(): Promise<never> {
  throw new Error('This session only reads.');
}
