import { useAppModeContext } from '@/core';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { EMigrationScreens } from '@/features/navigation/EMigrationScreens';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { StoreReviewService } from '@/features/popups/StoreReviewService';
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
