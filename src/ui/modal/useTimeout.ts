import { useEffect, useEffectEvent } from 'react';

/** Runs the latest action once the time is over, unless the time changes or the component goes before. */
export function useTimeout(action: (() => void) | undefined, milliseconds = 0) {
  const run = useEffectEvent(() => action?.());
  const isSet = Boolean(action) && milliseconds > 0;

  useEffect(() => {
    if (isSet) {
      const timer = setTimeout(run, milliseconds);
      return () => clearTimeout(timer);
    }
  }, [isSet, milliseconds]);
}
