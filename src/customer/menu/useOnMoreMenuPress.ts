import { EExternalUrlType } from '@/common';
import { DevLogger, ErrorUtility, type MenuOption, useAppModeContext } from '@/core';
import { useReplaceUrlCustomer } from '@/customer/links/useReplaceUrlCustomer';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useMenuNavigation } from '@/features/navigation/stackNavigations';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { StoreReviewService } from '@/features/popups/StoreReviewService';
import { openLink } from '@/sdk/links';
import { MenuHelper } from './MenuHelper';
import { useConfirmLogout } from './useConfirmLogout';

/** Gives each entry of the menu its action. From outside the menu, its screens have to be opened by other means. */
export function useOnMoreMenuPress(openMenuScreen?: (name: string) => void) {
  const { enterAttendantMode } = useAppModeContext();
  const confirmLogout = useConfirmLogout();
  const replaceUrl = useReplaceUrlCustomer();
  const menu = useMenuNavigation();
  const root = useRootNavigation();

  const actions = new Map([
    ['Rate This App', openStore],
    ['Log Out', confirmLogout],
    ['AttendantMode', enterAttendantMode],
    [
      'MigrateExistingPlan',
      () => root.navigate(ERootScreens.MigrateExistingPlanRoot, { screen: 'MigrationStart', params: undefined }),
    ],
  ]);

  const getOnPress = ({ name, display_name__c, external_url__c, external_url_type__c }: MenuOption) => {
    const action = actions.get(name);
    if (action) return action;
    if (MenuHelper.isNavigationMenuKey(name)) return () => (openMenuScreen ?? menu.navigate)(name);
    if (!external_url__c) {
      DevLogger.error(`Was not able to generate onPress Menu handler for unknown key '${name}'`);
      return () => {};
    }

    const url = replaceUrl(external_url__c);
    return external_url_type__c === EExternalUrlType.Browser
      ? () => openLink(url).catch(error => ErrorUtility.captureError(error))
      : () => root.navigate(ERootScreens.WebPage, { title: display_name__c ?? '', url });
  };

  return { getOnPress };
}

function openStore() {
  StoreReviewService.goToStore().catch(() => {
    // Reported.
  });
}
