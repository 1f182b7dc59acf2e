import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useAppGuardContext } from '@/features/popups/AppGuardContext';

/** Stands within all other guards: once it is there, the customer is in. */
export function AppEntryGuard({ children }: PropsWithChildren) {
  const { allAppEntryGuardsSatisfied, setAllAppEntryGuardsSatisfied } = useAppGuardContext();

  const letIn = useEffectEvent(() => {
    if (!allAppEntryGuardsSatisfied) setAllAppEntryGuardsSatisfied(true);
  });
  useEffect(() => letIn(), []);

  return children;
}
