import { initializeContext } from '@/core/state/initializeContext';
import type { UserBeforeAuth } from './UserBeforeAuth';

interface AuthUtilities {
  userBeforeAuth?: UserBeforeAuth;
  setUserBeforeAuth: (user?: UserBeforeAuth) => void;
  logSuccessfulLogin: () => Promise<void>;
  /** For the next start of the app; what is held stays. */
  storeUserBeforeAuthData: (user: UserBeforeAuth) => Promise<void>;
  clearUserAuthData: () => Promise<void>;
}

export const [AuthUtilitiesContext, useAuthUtilities, AuthUtilitiesContextProvider] =
  initializeContext<AuthUtilities>('Auth Utilities Context');
