import type { Sandbox } from '@sandbox/createSandbox';
import { type PropsWithChildren, use } from 'react';
import {
  ApiProvider,
  AuthContext,
  BrandingContextProvider,
  ConfigurationContextProvider,
  ImpersonationModeContextProvider,
  selectBranding,
  UserImpersonationContextProvider,
} from '@/core';
import { sandbox as currentSandbox } from './sandbox';

export interface Session {
  sandbox?: Sandbox;
  /** Who is signed in: "family" of the sample people. */
  as?: string;
  userPermissions?: string[];
  /** The customer for whom they act. */
  impersonatingUserId?: string;
}

/** Someone signed in to the sandbox, of whom nothing is loaded yet. For whole screens there is `inCustomerApp`. */
export function SessionForTests({
  sandbox = currentSandbox,
  as = 'member',
  userPermissions,
  impersonatingUserId,
  children,
}: PropsWithChildren<Session>) {
  const authUser = { getUsername: () => `user-${as}` };
  const auth = {
    ...use(AuthContext),
    initialized: true,
    loggedIn: true,
    authUser,
    userPermissions,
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
              impersonationMode: getMode(sandbox, impersonatingUserId),
              enterUserImpersonationMode: notHere,
              enterGuestMode: notHere,
              stopImpersonation: notHere,
            }}
          >
            <BrandingContextProvider value={selectBranding({ branding: sandbox.data.branding }, [], 'dunbrisk')}>
              <ApiProvider>{children}</ApiProvider>
            </BrandingContextProvider>
          </ImpersonationModeContextProvider>
        </UserImpersonationContextProvider>
      </AuthContext>
    </ConfigurationContextProvider>
  );
}

function getMode({ data }: Sandbox, userId?: string) {
  if (!userId) return 'None';
  return userId === data.branding.generalInformation.kiosk_guest_user_id ? 'Guest' : 'User';
}

function notHere(): never {
  throw new Error('This session only reads.');
}
