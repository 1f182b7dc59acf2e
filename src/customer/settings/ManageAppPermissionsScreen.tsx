import { SettingsPage } from './SettingsPage';
import { useOpenAppSettings } from './useOpenAppSettings';

export function ManageAppPermissionsScreen() {
  const openAppSettings = useOpenAppSettings();
  return <SettingsPage options={[{ label: 'Location Services', iconLeft: 'map-marker', action: openAppSettings }]} />;
}
