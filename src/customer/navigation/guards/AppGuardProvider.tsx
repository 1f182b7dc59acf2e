import { type PropsWithChildren, useState } from 'react';
import { AppGuardContextProvider } from '@/customer/popups/AppGuardContext';

export function AppGuardProvider({ children }: PropsWithChildren) {
  const [allAppEntryGuardsSatisfied, setAllAppEntryGuardsSatisfied] = useState(false);

  return (
    <AppGuardContextProvider value={{ allAppEntryGuardsSatisfied, setAllAppEntryGuardsSatisfied }}>
      {children}
    </AppGuardContextProvider>
  );
}
