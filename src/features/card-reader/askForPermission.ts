import { showAlert } from '@/sdk/alerts';
import { openAppSettings } from '@/sdk/app-settings';
import type { ReaderPermission } from '@/sdk/card-reader';

/** For staff who have refused a permission. */
export function askForPermission(name: ReaderPermission) {
  showAlert(`${name} Permissions Needed`, `${name} permissions are required to connect to a reader`, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open Settings', onPress: openAppSettings },
  ]);
}
