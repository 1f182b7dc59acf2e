import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Settings } from 'react-native-fbsdk-next';

/** Whether the user may be followed for advertising, and the switches of the advertising SDK. */
export const tracking = {
  getPermission: async (): Promise<string> => (await getTrackingPermissionsAsync()).status,
  requestPermission: async (): Promise<string> => (await requestTrackingPermissionsAsync()).status,

  async allowAdvertising(allowed: boolean) {
    await Settings.setAdvertiserTrackingEnabled(allowed);
    Settings.setAdvertiserIDCollectionEnabled(allowed);
  },
};
