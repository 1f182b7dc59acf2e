import { use, useRef } from 'react';
import { AuthContext, useAnimationContext } from '@/core';
import { useAppGuardContext } from './AppGuardContext';
import { useEffectIf } from './useEffectIf';

/** Runs the action once, as soon as the customer is in the app and popups can be played. */
export function useOnAppLoad(action: () => void) {
  const { loggedIn } = use(AuthContext);
  const { allAppEntryGuardsSatisfied } = useAppGuardContext();
  const { loading } = useAnimationContext();

  // Another theme brings animations of its own.
  const isDone = useRef(false);

  useEffectIf(loggedIn && allAppEntryGuardsSatisfied && !loading, () => {
    if (!isDone.current) action();
    isDone.current = true;
  });
}
