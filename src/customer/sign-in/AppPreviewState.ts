import { initializeStateContext } from '@/core';

export interface AppPreviewState {
  /** A visitor looks around before signing in. */
  isAppPreview: boolean;
}

export const [useAppPreviewState, AppPreviewStateProvider] =
  initializeStateContext<AppPreviewState>('App Preview State');
