import type { Sandbox } from '@sandbox/createSandbox';
import { sandbox as currentSandbox } from '@test/sandbox';
import { type PropsWithChildren, use } from 'react';
import {
  ApiProvider,
  AuthContext,
  BrandingContextProvider,
  selectBranding,
  UserImpersonationContextProvider,
} from '@/core';

type Session = {
  sandbox?: Sandbox;
  /** Who is signed in: "member" of the sample people. */
  as?: string;
  userPermissions?: string[];
};

/** What stands above the session data: someone signed in to the sandbox, and their tenant's branding. */
export function SessionForTests({
  sandbox = currentSandbox,
  as = 'member',
  userPermissions,
  children,
}: PropsWithChildren<Session>) {
  const auth = {
    ...use(AuthContext),
    loggedIn: true,
    userPermissions,
    getToken: async () => sandbox.signIn(`${as}@dunbrisk.test`).AccessToken,
    rememberSignIn: () => () => true,
  };
  return (
    <AuthContext value={auth}>
      <BrandingContextProvider value={selectBranding({ branding: sandbox.data.branding }, [], 'dunbrisk')}>
        <UserImpersonationContextProvider value={NOBODY_IMPERSONATED}>
          <ApiProvider>{children}</ApiProvider>
        </UserImpersonationContextProvider>
      </BrandingContextProvider>
    </AuthContext>
  );
}

const NOBODY_IMPERSONATED = { canImpersonateUser: false, showImpersonateBar: false, setShowImpersonateBar: () => {} };
