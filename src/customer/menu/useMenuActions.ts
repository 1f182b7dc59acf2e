import { useAppModeContext } from '@/core';
import { StoreReviewService } from '@/customer/popups/StoreReviewService';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { useConfirmLogout } from '@/features/sign-in/useConfirmLogout';

export type MenuActions = ReturnType<typeof useMenuActions>;

/** What entries of the menu do that don't open a screen of the menu. */
export function useMenuActions() {
  const { enterAttendantMode } = useAppModeContext();
  const confirmLogout = useConfirmLogout();
  const warnAboutPersonalAccount = useAttendantModePersonalAccountWarning();
  const navigation = useRootNavigation();

  const startMigration = () =>
    warnAboutPersonalAccount(() =>
      navigation.navigate(ERootScreens.MigrateExistingPlanRoot, {
        screen: EMigrationScreens.MigrationStart,
        params: undefined,
      }),
    );

  return { enterAttendantMode, confirmLogout, startMigration, openStore };
}

function openStore() {
  StoreReviewService.goToStore().catch(() => {
    // Reported.
  });
}
