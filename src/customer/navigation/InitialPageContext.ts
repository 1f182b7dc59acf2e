import { initializeContext } from '@/core';

interface InitialPageContextValue {
  /** The tab on which this start of the app opens. Neither operation changes it. */
  initialPage?: string;
  setInitialPageInStorage: (page: string) => Promise<void>;
  removeInitialPageInStorage: () => Promise<void>;
}

export const [InitialPageContext, useInitialPageContext, InitialPageContextProvider] =
  initializeContext<InitialPageContextValue>('InitialPage');
