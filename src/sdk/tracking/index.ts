import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Settings } from 'react-native-fbsdk-next';
import { appState } from '@/sdk/app-state';

/** Whether the user may be followed for advertising, and the switches of the advertising SDK. */
export const tracking = {
  getPermission: async (): Promise<string> => (await getTrackingPermissionsAsync()).status,

  async requestPermission(): Promise<string> {
    // iOS drops the question while the app is still on its way to the front.
    await waitUntilActive();
    return (await requestTrackingPermissionsAsync()).status;
  },

  async allowAdvertising(allowed: boolean) {
    await Settings.setAdvertiserTrackingEnabled(allowed);
    Settings.setAdvertiserIDCollectionEnabled(allowed);
  },
};

function waitUntilActive() {
  return new Promise<void>(resolve => {
    if (appState.getCurrent() === 'active') return resolve();
    const stop = appState.subscribe(state => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}
