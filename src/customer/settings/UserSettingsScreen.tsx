import { TEST_IDS } from '@/core';
import { SettingsPage } from './SettingsPage';
import { UserNameSection } from './UserNameSection';
import { useSettingsOptions } from './useSettingsOptions';

/** Who is signed in, and all that they can change. */
export function UserSettingsScreen() {
  const { settingsOptions } = useSettingsOptions();
  return (
    <SettingsPage testID={TEST_IDS.UserSettingsScreen_View_Ancestor} options={settingsOptions}>
      <UserNameSection />
    </SettingsPage>
  );
}
