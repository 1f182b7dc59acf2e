import { Linking } from 'react-native';

/** Opens the app's own page in the settings of the phone, where a refused permission can still be given. */
export async function openAppSettings() {
  await Linking.openSettings();
}
