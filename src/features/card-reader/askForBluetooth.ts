import { showAlert } from '@/sdk/alerts';
import { openAppSettings } from '@/sdk/app-settings';

/** For staff who have refused it. */
export function askForBluetooth(reason = 'Bluetooth permissions are required to connect to a reader') {
  showAlert('Bluetooth Permissions Needed', reason, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open Settings', onPress: openAppSettings },
  ]);
}
