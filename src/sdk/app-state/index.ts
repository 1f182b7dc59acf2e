import { AppState } from 'react-native';

/** Whether the app is in front: "active" when it is, another word otherwise. */
export const appState = {
  getCurrent: (): string => AppState.currentState,
  subscribe(onChange: (state: string) => void) {
    const subscription = AppState.addEventListener('change', onChange);
    return () => subscription.remove();
  },
  untilActive: () =>
    new Promise<void>(resolve => {
      if (appState.getCurrent() === 'active') return resolve();
      const stop = appState.subscribe(state => {
        if (state !== 'active') return;
        stop();
        resolve();
      });
    }),
};
