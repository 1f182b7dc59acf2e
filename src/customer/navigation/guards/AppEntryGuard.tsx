import type { PropsWithChildren } from 'react';
import { useOnChange } from '@/core';
import { useAppGuardContext } from '@/customer/popups/AppGuardContext';

/** Stands within all other guards: once it is there, the customer is in. */
export function AppEntryGuard({ children }: PropsWithChildren) {
  const { allAppEntryGuardsSatisfied, setAllAppEntryGuardsSatisfied } = useAppGuardContext();

  useOnChange(() => {
    if (!allAppEntryGuardsSatisfied) setAllAppEntryGuardsSatisfied(true);
  }, []);

  return children;
}
