import { use, useEffect } from 'react';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { PopupContext } from '@/features/popups/PopupContext';

/** Popups stand outside the screens and open some of them. */
export function useInitializePopups() {
  const { initialize } = use(PopupContext);
  const navigation = useRootNavigation();
  useEffect(() => initialize(navigation), [initialize, navigation]);
}
