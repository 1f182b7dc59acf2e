import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the screen around it is in front. What stands outside of all screens always is. */
export function useIsInFront() {
  const navigation = use(NavigationContext);
  const isInFront = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(listener => {
    const endings = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, listener));
    return () => {
      for (const end of endings) end?.();
    };
  }, isInFront);
}
