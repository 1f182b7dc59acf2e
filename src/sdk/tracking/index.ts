import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Settings } from 'react-native-fbsdk-next';
import { appState } from '@/sdk/app-state';

/** Whether the user may be followed for advertising, and the switches of the advertising SDK. */
export const tracking = {
  getPermission: async (): Promise<string> => (await getTrackingPermissionsAsync()).status,

  async requestPermission(): Promise<string> {
    // iOS drops the question while the app is still on its way to the front.
    await appState.untilActive();
    return (await requestTrackingPermissionsAsync()).status;
  },

  async allowAdvertising(allowed: boolean) {
    await Settings.setAdvertiserTrackingEnabled(allowed);
    Settings.setAdvertiserIDCollectionEnabled(allowed);
  },
};
