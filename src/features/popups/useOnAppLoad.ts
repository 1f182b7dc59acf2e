import { use } from 'react';
import { AuthContext, useAnimationContext } from '@/core';
import { useAppGuardContext } from './AppGuardContext';
import { useEffectIf } from './useEffectIf';

/** Runs the action once the customer is in the app and popups can be played. */
export function useOnAppLoad(action: () => void) {
  const { loggedIn } = use(AuthContext);
  const { allAppEntryGuardsSatisfied } = useAppGuardContext();
  const { loading } = useAnimationContext();

  useEffectIf(loggedIn && allAppEntryGuardsSatisfied && !loading, action);
}
