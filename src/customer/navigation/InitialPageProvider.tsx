import { type PropsWithChildren, useEffect, useState } from 'react';
import { SECURE_STORE_KEYS, SecureStoreService } from '@/core';
import { InitialPageContextProvider } from './InitialPageContext';

/** Shows nothing until it is known on which tab the app shall open. */
export function InitialPageProvider({ children }: PropsWithChildren) {
  const [stored, setStored] = useState<{ initialPage?: string }>();

  useEffect(() => {
    SecureStoreService.getItemAsync(KEY).then(
      initialPage => setStored({ initialPage }),
      // Reported, and no reason to keep the app from starting.
      () => setStored({}),
    );
  }, []);

  return (
    stored && <InitialPageContextProvider value={{ ...stored, ...OPERATIONS }}>{children}</InitialPageContextProvider>
  );
}

const KEY = SECURE_STORE_KEYS.INITIAL_PAGE_KEY;

const OPERATIONS = {
  setInitialPageInStorage: (page: string) => SecureStoreService.setItemAsync(KEY, page),
  removeInitialPageInStorage: () => SecureStoreService.deleteItemAsync(KEY),
};
