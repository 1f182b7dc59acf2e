import { EExternalUrlType } from '@/common';
import { DevLogger, ErrorUtility, type MenuOption } from '@/core';
import { useReplaceUrlCustomer } from '@/customer/links/useReplaceUrlCustomer';
import { useMenuActions } from '@/customer/menu/useMenuActions';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useMenuNavigation } from '@/customer/routes/stackNavigations';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { openLink } from '@/sdk/links';
import { MENU_ENTRIES } from './menuEntries';

/** Gives each entry of the menu its action. From outside the menu, its screens have to be opened by other means. */
export function useOnMoreMenuPress(openMenuScreen?: (name: string) => void) {
  const actions = useMenuActions();
  const replaceUrl = useReplaceUrlCustomer();
  const menu = useMenuNavigation();
  const root = useRootNavigation();

  const getOnPress = ({ name, display_name__c, external_url__c, external_url_type__c }: MenuOption) => {
    const entry = MENU_ENTRIES.get(name);
    if (entry?.action) return actions[entry.action];
    if (entry) return () => (openMenuScreen ?? menu.navigate)(name);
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
