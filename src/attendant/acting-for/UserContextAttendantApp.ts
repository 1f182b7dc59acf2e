import type { SetStateAction } from 'react';
import { initializeContext, type ZudUserContextRecord } from '@/core';
import type { ServedCustomer, ServeOptions } from './Served';

interface UserContextAttendantAppValue {
  /** The customer whom staff serve. Missing until it's loaded, and while they serve nobody. */
  impersonatedUserZudContext?: ZudUserContextRecord;
  /** The same, else the staff member. */
  apiUserZudContext?: ZudUserContextRecord;
  /** Whether they stand for everybody without an account. */
  isGuest: boolean;
  /** Whether somebody else is served. Holds before their data are there. */
  hasAccount: boolean;
  loading: boolean;
  /** What was held before the failure still is. */
  isError: boolean;
  refreshUserAccountContext: () => Promise<boolean>;
  /** Requests already name the customer. */
  impersontationHeadersReady: boolean;
  /** So do the data that are held: selling and saving for them can begin. */
  impersonationComplete: boolean;

  setImpersonateHeaders: (customer: ServedCustomer | undefined, options?: ServeOptions) => void;
  selectAccount: (accountId: string) => void;
  /** For an answer that already holds the customer's data. */
  impersonateByContext: (context: ZudUserContextRecord, options?: ServeOptions) => void;
  impersonateGuest: (options?: ServeOptions) => void;
  /** Starts a sale for whoever comes next, with nothing of the customer and the car before. */
  serveNextGuest: () => void;
  setImpersonatedUserContext: (change: SetStateAction<ZudUserContextRecord | undefined>) => void;
}

export const [UserContextAttendantApp, useUserContextAttendantApp, UserContextProviderAttendantApp] =
  initializeContext<UserContextAttendantAppValue>('User attendant app');
