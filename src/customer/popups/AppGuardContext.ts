import { initializeContext } from '@/core';

interface AppGuardContextValue {
  /** Whether the customer has passed everything that stands between sign-in and the tabs. */
  allAppEntryGuardsSatisfied: boolean;
  setAllAppEntryGuardsSatisfied: (satisfied: boolean) => void;
}

export const [AppGuardContext, useAppGuardContext, AppGuardContextProvider] =
  initializeContext<AppGuardContextValue>('App Guard Context');
