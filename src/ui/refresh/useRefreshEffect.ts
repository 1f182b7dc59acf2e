import { useEffect } from 'react';
import { useRefreshContext } from './RefreshContext';
import type { RefreshCallback } from './RefreshRegistry';

/** Has the callback called whenever the user pulls to refresh. */
export function useRefreshEffect(callback: RefreshCallback) {
  const { registerRefresh } = useRefreshContext();
  useEffect(() => registerRefresh(callback), [registerRefresh, callback]);
}
