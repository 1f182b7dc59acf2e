import { initializeContext } from '@/core';
import type { RefreshRegistry } from './RefreshRegistry';

export const [RefreshContext, useRefreshContext, RefreshContextProvider] =
  initializeContext<Pick<RefreshRegistry, 'registerRefresh' | 'triggerRefresh'>>('Refresh');
