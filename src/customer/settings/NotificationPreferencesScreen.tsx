import { useOnChange } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { NotificationPreferencesForm } from './NotificationPreferencesForm';
import { SettingsPage } from './SettingsPage';
import { useOpenAppSettings } from './useOpenAppSettings';

/** Which messages the platform may send. Notifications are allowed in the phone's own settings. */
export function NotificationPreferencesScreen() {
  const { currentMobileUser, refreshZudContext } = useUserContext();
  const openAppSettings = useOpenAppSettings();

  // The preferences may have been changed elsewhere.
  useOnChange(() => {
    refreshZudContext().catch(() => {
      // Reported, and what is held stays.
    });
  }, []);

  return (
    <SettingsPage options={[{ label: 'Push Notifications', iconLeft: 'bell-ring', action: openAppSettings }]}>
      <NotificationPreferencesForm user={currentMobileUser} />
    </SettingsPage>
  );
}
