import { useEffect, useState } from 'react';
import { appState } from '@/sdk/app-state';

export interface AppStateRecord {
  /** "active" while the app is in front. */
  currentState: string;
  previousState?: string;
}

export function useAppState() {
  const [app, setApp] = useState<AppStateRecord>(() => ({ currentState: appState.getCurrent() }));

  useEffect(
    () =>
      appState.subscribe(currentState => setApp(previous => ({ currentState, previousState: previous.currentState }))),
    [],
  );

  return app;
}
