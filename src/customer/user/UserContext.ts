import { initializeContext, type MobileUser, type ZudUserContextRecord } from '@/core';

/**
 * The customer app's user session. Below the session gate there always is a user. The attendant app has none: what both
 * apps share takes these records as arguments.
 */
export interface IUserContext {
  /** The user on the account that requests act on. */
  zudUserContext: ZudUserContextRecord;
  currentMobileUser: MobileUser;
  /** Whether the user has signed up during this sign-in. */
  firstLogin: boolean;
  /** As first found for this sign-in. Reloads don't replace it. */
  authMobileUser?: MobileUser;
  /** Gives nothing when the answer was outdated by the time it arrived. */
  refreshZudContext: (accountIdHeader?: string) => Promise<ZudUserContextRecord | undefined>;
  mergeZudContext: (members: Partial<ZudUserContextRecord>) => void;
  /** Shows a record that is known already, and lets requests act on its account. */
  switchZudContext: (context: ZudUserContextRecord) => void;
  /** Also forgets which account the given user has selected last. */
  switchToDefaultZudContext: (userKey?: string) => Promise<ZudUserContextRecord | undefined>;
  updateUserInfo: (changes: Partial<MobileUser>) => Promise<void>;
  getCanDeleteUserAccount: () => Promise<boolean>;
  deleteUserAccount: () => Promise<void>;
}

export const [UserContext, useUserContext, UserContextProvider] = initializeContext<IUserContext>('user');
