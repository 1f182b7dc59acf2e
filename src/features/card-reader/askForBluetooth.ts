import { showAlert } from '@/sdk/alerts';
import { openAppSettings } from '@/sdk/app-settings';

/** For staff who have refused it. */
export function askForBluetooth() {
  showAlert('Bluetooth Permissions Needed', 'Bluetooth permissions are required to connect to a reader', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open Settings', onPress: openAppSettings },
  ]);
}
