import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/** In milliseconds. */
export enum ENavigationSpeed {
  quick = 500,
  normal = 1500,
}

/**
 * Runs the action whenever the screen comes to the front. Tells whether the screen was away for so long that what it
 * shows should start anew.
 */
export function useRefreshOnFocus(action: () => unknown, delay: number = ENavigationSpeed.normal) {
  const isFocused = useIsFocused();
  const [isStale, setIsStale] = useState(true);
  const refresh = useEffectEvent(action);

  useEffect(() => {
    if (isFocused) {
      refresh();
      setIsStale(false);
      return;
    }
    const timer = setTimeout(() => setIsStale(true), delay);
    return () => clearTimeout(timer);
  }, [isFocused, delay]);

  return isStale;
}
