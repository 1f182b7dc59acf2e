import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/sdk/app-state';

/** Runs the step whenever the app comes back to the front, maybe from the phone's settings. */
export function useOnReturn(step: () => unknown) {
  const run = useEffectEvent(step);

  useEffect(
    () =>
      appState.subscribe(state => {
        if (state === 'active') run();
      }),
    [],
  );
}
