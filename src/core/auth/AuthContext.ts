import { createContext } from 'react';
import type { ELogInResult } from '@/common';
import { ContextUtility } from '@/core/state/ContextUtility';
import type { EAuthMethod } from './EAuthMethod';
import type { EForgotPasswordResult } from './EForgotPasswordResult';
import type { ESignUpResult } from './ESignUpResult';

export interface AuthContextValue {
  /** False until it is known whether a stored session lets the user stay signed in. */
  initialized: boolean;
  loggedIn: boolean;
  /** The roles of the token's groups, or those that a developer chose instead. */
  userPermissions?: string[];
  /** A new object for each new token, so that readers can react to a change of the session. */
  authUser?: AuthUser;
  authMethod?: EAuthMethod;
  /** A valid access token, renewed when needed; nothing when signed out or when the renewal failed. */
  getToken: () => Promise<string | undefined>;
  /**
   * Call it when asking something on behalf of the signed-in user. The test that it gives tells, when the answer
   * arrives, whether that sign-in is still the present one. Renewing the token doesn't end a sign-in.
   */
  rememberSignIn: () => () => boolean;
  logIn: (username: string, password: string, newPassword?: string) => Promise<ELogInResult>;
  logInWithPin: (username: string, pin: string) => Promise<ELogInResult>;
  logOut: () => Promise<void>;
  getUserInfo: () => Promise<UserInfo>;
  changePassword: (oldPassword: string, newPassword: string) => Promise<void>;
  signUp: (email: string, password: string) => Promise<ESignUpResult>;
  /** Whether the code was right. Nothing when the service gave no answer; it may have accepted the code all the same. */
  confirmUser: (username: string, code: string) => Promise<boolean | undefined>;
  resendConfirmation: (username: string) => Promise<void>;
  forgotPassword: (username: string) => Promise<EForgotPasswordResult>;
  /** Answers like `confirmUser`. */
  confirmPassword: (username: string, code: string, newPassword: string) => Promise<boolean | undefined>;
  /** Replaces the roles seen by the app, beyond a sign-out; nothing restores those of the token. */
  setUserPermissionsOverride: (permissions?: string[]) => void;
}

export interface AuthUser {
  getUsername: () => string;
  /** Unless the tenant's pool keeps it to itself. */
  email?: string;
}

export interface UserInfo {
  sub: string;
  email: string;
  email_verified: boolean;
}

const notProvided = () => ContextUtility.noContextProvider('Auth');

export const AuthContext = createContext<AuthContextValue>({
  initialized: false,
  loggedIn: false,
  getToken: notProvided,
  rememberSignIn: notProvided,
  logIn: notProvided,
  logInWithPin: notProvided,
  logOut: notProvided,
  getUserInfo: notProvided,
  changePassword: notProvided,
  signUp: notProvided,
  confirmUser: notProvided,
  resendConfirmation: notProvided,
  forgotPassword: notProvided,
  confirmPassword: notProvided,
  setUserPermissionsOverride: notProvided,
});
