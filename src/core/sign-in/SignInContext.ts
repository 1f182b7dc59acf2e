import { createContext } from 'react';
import type { ELogInResult } from '@/common';
import type { ESignUpResult } from '@/core/auth/ESignUpResult';
import { ContextUtility } from '@/core/state/ContextUtility';
import type { EAuthScreen } from './EAuthScreen';
import type { EChangeEmailResponseType } from './EChangeEmailResponseType';
import type { UserBeforeAuth } from './UserBeforeAuth';

export interface SignInContextValue {
  /** A look-up is under way. */
  loading: boolean;
  authScreen?: EAuthScreen;
  setAuthScreen: (screen?: EAuthScreen) => void;
  /** The one that `navigateToScreen` left. */
  previousScreen?: EAuthScreen;
  navigateToScreen: (screen?: EAuthScreen) => void;

  userBeforeAuth?: UserBeforeAuth;
  setUserBeforeAuth: (user?: UserBeforeAuth) => void;
  clearUserBeforeAuthSecureStore: () => void;
  /** What was last typed into a sign-in or sign-up. */
  logInCredentials?: LogInCredentials;
  setLogInCredentials: (credentials?: LogInCredentials) => void;
  phoneNumber?: string;
  setPhoneNumber: (phoneNumber?: string) => void;

  /** Screens hand over the outcome of a sign-in or sign-up. It is there for one rendering, then the flow has reacted. */
  signInResponse?: ELogInResult;
  setSignInResponse: (response?: ELogInResult) => void;
  signUpResponse?: ESignUpResult;
  setSignUpResponse: (response?: ESignUpResult) => void;

  findUserByEmail: (email: string) => Promise<void>;
  existsUserByPhoneNumber: (phoneNumber: string) => Promise<void>;
  /** The e-mail or phone number whose look-up has failed last, so that it needn't be typed again. */
  failedLookUp?: string;
  sendCode: (phoneNumber: string) => Promise<void>;
  /** The users with the phone number that the code was sent to. Nothing after a failure. */
  findUsersByPhoneNumber: (code: string) => Promise<PhoneLookup | undefined>;
  /** Nothing after a failure. */
  updateUserEmail: (change: EmailChange) => Promise<EChangeEmailResponseType | undefined>;
}

export interface LogInCredentials {
  email: string;
  password: string;
}

export interface PhoneLookup {
  /** `status` is "approved" when the code is right. */
  phoneVerificationResponse?: { isValid: boolean; status: string };
  users?: UserBeforeAuth[];
}

export interface EmailChange {
  _migrationId: string;
  newEmail: string;
}

const notProvided = () => ContextUtility.noContextProvider('SignIn');

export const SignInContext = createContext<SignInContextValue>({
  loading: false,
  setAuthScreen: notProvided,
  navigateToScreen: notProvided,
  setUserBeforeAuth: notProvided,
  clearUserBeforeAuthSecureStore: notProvided,
  setLogInCredentials: notProvided,
  setPhoneNumber: notProvided,
  setSignInResponse: notProvided,
  setSignUpResponse: notProvided,
  findUserByEmail: notProvided,
  existsUserByPhoneNumber: notProvided,
  sendCode: notProvided,
  findUsersByPhoneNumber: notProvided,
  updateUserEmail: notProvided,
});
