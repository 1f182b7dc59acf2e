import { useEffect, useState } from 'react';
import { appState } from '@/sdk/app-state';

export interface AppStateRecord {
  /** "active" while the app is in front. */
  currentState: string;
  previousState?: string;
}

export function useAppState() {
  const [app, setApp] = useState<AppStateRecord>(() => ({ currentState: appState.getCurrent() }));

  useEffect(() => {
    const update = (currentState: string) =>
      setApp(app => (currentState === app.currentState ? app : { currentState, previousState: app.currentState }));
    // A phone may bring the app to the front between its first rendering and this, and doesn't tell so again.
    update(appState.getCurrent());
    return appState.subscribe(update);
  }, []);

  return app;
}
