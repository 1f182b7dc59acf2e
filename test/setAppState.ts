import { act } from '@testing-library/react-native';
import { appState } from '@/sdk/app-state';

const listeners = new Set<(state: string) => void>();

beforeEach(() => {
  jest.spyOn(appState, 'subscribe').mockImplementation(listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});

/** Sends the app to the "background", or brings it back: "active". */
export const setAppState = (state: string) =>
  act(async () => {
    for (const listener of listeners) listener(state);
  });
