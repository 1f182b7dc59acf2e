import { use, useEffect } from 'react';
import { PopupContext } from '@/customer/popups/PopupContext';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';

/** Popups stand outside the screens and open some of them. */
export function useInitializePopups() {
  const { initialize } = use(PopupContext);
  const navigation = useRootNavigation();
  useEffect(() => initialize(navigation), [initialize, navigation]);
}
