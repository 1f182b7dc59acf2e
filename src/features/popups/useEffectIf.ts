import { useEffect, useEffectEvent } from 'react';

/** Runs the action each time the condition becomes true. */
export function useEffectIf(condition: boolean, action: () => void) {
  const run = useEffectEvent(action);

  useEffect(() => {
    if (condition) run();
  }, [condition]);
}
