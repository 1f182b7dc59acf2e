import { useNavigateToUserSettingsCustomerApp } from '@/customer/routes/useNavigateToUserSettingsCustomerApp';
import { EUserSettingsScreens, useCloseWizard } from '@/ui';

/** Gives the way from the plan stack back to the screen that manages the membership, which may lie below the stack. */
export function useOpenManageMembership() {
  const closePlanStack = useCloseWizard();
  const { canNavigateToUserSettings, navToUserSettings } = useNavigateToUserSettingsCustomerApp();

  const open = (params?: { showSupportMenu: boolean }) => {
    closePlanStack();
    navToUserSettings({ screen: EUserSettingsScreens.ManageMembership, params });
  };

  return {
    openManageMembership: () => open(),

    /** Whoever can't cancel here talks to support there. Tells whether the way is barred. */
    openSupportMenu() {
      if (canNavigateToUserSettings) open({ showSupportMenu: true });
      return !canNavigateToUserSettings;
    },
  };
}
