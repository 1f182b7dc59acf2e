import { type PropsWithChildren, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { EAppIdId, ECognitoCustomAuthClientMetadataKey as EClientMetadataKey, ECognitoCustomAuthType } from '@/common';
import { useConfiguration } from '@/core/configuration/ConfigurationContext';
import { EFeatureFlag } from '@/core/configuration/EFeatureFlag';
import { useFeatureFlag } from '@/core/configuration/useFeatureFlag';
import { environment } from '@/core/environment/environment';
import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { LoggedAuthIdStateProvider, useLoggedAuthIdState } from '@/core/state/LoggedAuthIdState';
import { useRateLimit } from '@/core/state/useRateLimit';
import { useAppModeContext } from '@/core/tenant/ModeContext';
import { readEmail, UserPool, type UserPoolSettings } from '@/sdk/user-pool';
import { AuthContext, type AuthContextValue } from './AuthContext';
import { AuthSession } from './AuthSession';
import { EAuthMethod } from './EAuthMethod';
import { EForgotPasswordResult } from './EForgotPasswordResult';
import { ESignUpResult } from './ESignUpResult';
import {
  CODE_FAILURES,
  CONFIRM_FAILURES,
  FORGOT_PASSWORD_FAILURES,
  resultOfFailure,
  SIGN_UP_FAILURES,
} from './resultOfFailure';

/** Holds the one sign-in of the app. Another user pool starts it afresh. */
export function AuthProvider({ children }: PropsWithChildren) {
  const { userPoolId, clientId } = useConfiguration().metadata.auth;
  const [loggedAuthId, setLoggedAuthId] = useState({});

  return (
    <LoggedAuthIdStateProvider initial={loggedAuthId} set={setLoggedAuthId}>
      <SessionProvider
        key={`${userPoolId} ${clientId}`}
        userPoolId={userPoolId}
        clientId={clientId}
        endpoint={environment.signIn.url}
      >
        {children}
      </SessionProvider>
    </LoggedAuthIdStateProvider>
  );
}

function SessionProvider({ children, ...settings }: PropsWithChildren<UserPoolSettings>) {
  const staySignedInWhenRevoked = useFeatureFlag(EFeatureFlag.AuthPreventResetOnRefreshTokenRevoke);
  const [pool] = useState(() => new UserPool(settings));
  const [session] = useState(() => new AuthSession(pool, { staySignedInWhenRevoked }));
  const token = useSyncExternalStore(session.subscribe, session.getToken);
  const [initialized, setInitialized] = useState(false);
  const [permissionsOverride, setUserPermissionsOverride] = useState<string[]>();
  const codeRequests = useRateLimit({ waitTimeMinimum: 5000 });
  const [, setLogged] = useLoggedAuthIdState();
  const { enterCustomerAppMode, enterAttendantMode, setAutoNavToAttendantMode } = useAppModeContext();
  const loggedIn = token !== undefined;
  const authMethod = token?.authMethod ?? EAuthMethod.PASSWORD;

  useEffect(() => {
    let mounted = true;
    session.restore().then(() => {
      if (mounted) setInitialized(true);
    });
    return () => {
      mounted = false;
      session.abandon();
    };
  }, [session]);

  useEffect(() => {
    if (!loggedIn) enterCustomerAppMode();
    // The tablet is the site's. The customer app would open the staff member's own account on it.
    else if (authMethod === EAuthMethod.PIN) enterAttendantMode();
  }, [loggedIn, authMethod, enterCustomerAppMode, enterAttendantMode]);

  const getSignedInToken = async (action: string) => {
    const valid = (await session.getValidToken()) ?? session.getToken();
    if (!valid) throw new Error(`Must have a valid user before taking action: ${action}`);
    return valid;
  };

  const value: AuthContextValue = {
    initialized,
    loggedIn,
    userPermissions: permissionsOverride ?? token?.permissions,
    // Readers run effects when the user changes.
    authUser: useMemo(() => token && { getUsername: () => token.username, email: readEmail(token) }, [token]),
    authMethod,
    setUserPermissionsOverride,
    rememberSignIn: () => session.rememberSignIn(),
    getToken: async () => (await session.getValidToken())?.accessToken,

    logIn: (username, password, newPassword) =>
      session.signIn(EAuthMethod.PASSWORD, () => pool.signIn(username, password, newPassword)),

    logInWithPin: (username, pin) =>
      session.signIn(EAuthMethod.PIN, () => pool.signInWithChallenge(username, pin, PIN_SIGN_IN)),

    logOut: async () => {
      const signedIn = session.getToken();
      if (signedIn) pool.signOut(signedIn).catch(error => ErrorUtility.captureError(error));
      setAutoNavToAttendantMode(true);
      await session.clear();
      // No sooner, or the login that is ending would be logged once more.
      setLogged({ loggedAuthId: undefined });
    },

    getUserInfo: async () => {
      const isPresent = session.rememberSignIn();
      const signedIn = await getSignedInToken('Get user info');
      try {
        const { Username, UserAttributes } = await pool.getUserData(signedIn);
        const attribute = (name: string) => UserAttributes.find(({ Name }) => Name === name)?.Value ?? '';
        const isVerified = attribute('email_verified').toUpperCase() === 'TRUE';
        return { sub: Username, email: attribute('email'), email_verified: isVerified };
      } catch (error) {
        DevLogger.log('Saved auth token might not be valid. Resetting it...');
        await session.clear(isPresent);
        return ErrorUtility.throwError(error);
      }
    },

    changePassword: async (oldPassword, newPassword) =>
      pool.changePassword(await getSignedInToken('Change password'), oldPassword, newPassword),

    signUp: (email, password) =>
      pool.signUp(email.toLowerCase(), password).then(
        () => ESignUpResult.Success,
        error => resultOfFailure(error, SIGN_UP_FAILURES, ESignUpResult.UnknownError),
      ),

    confirmUser: (username, code) =>
      pool.confirmSignUp(username, code).then(
        () => true,
        error => resultOfFailure(error, CONFIRM_FAILURES, false),
      ),

    resendConfirmation: async username => {
      if (codeRequests.canExecute()) await ErrorUtility.watchError(pool.resendConfirmationCode(username));
    },

    forgotPassword: async username => {
      if (!codeRequests.canExecute()) return EForgotPasswordResult.RateLimitExceeded;
      return pool.forgotPassword(username).then(
        () => EForgotPasswordResult.Success,
        error => resultOfFailure(error, FORGOT_PASSWORD_FAILURES, EForgotPasswordResult.UnknownError),
      );
    },

    confirmPassword: (username, code, newPassword) =>
      pool.confirmPassword(username, code, newPassword).then(
        () => true,
        error => resultOfFailure(error, CODE_FAILURES, false),
      ),
  };

  return <AuthContext value={value}>{children}</AuthContext>;
}

const PIN_SIGN_IN = {
  [EClientMetadataKey.AppId]: String(EAppIdId.APP),
  [EClientMetadataKey.AuthType]: ECognitoCustomAuthType.AttendantPin,
};
