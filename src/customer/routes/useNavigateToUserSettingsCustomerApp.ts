import { type MenuOption, useBrandingContext } from '@/core';
import { EUserSettingsScreens, getRootNavigation } from '@/ui';
import { ERootScreens } from './ERootScreens';
import type { RootParamList } from './RootParamList';
import { useRootNavigation } from './useRootNavigation';

type SettingsTarget = RootParamList[ERootScreens.UserSettings];

/** Opens the user's settings where the tenant has put them: in a tab, or in the menu. */
export function useNavigateToUserSettingsCustomerApp() {
  const navigation = useRootNavigation();
  const { bottomTabMenuOptions, moreMenuOptions } = useBrandingContext();
  const hasTab = isActive(bottomTabMenuOptions, 'UserSettingsBottom');
  const hasMenuEntry = isActive(moreMenuOptions, 'UserSettings');

  return {
    canNavigateToUserSettings: hasTab || hasMenuEntry,

    navToUserSettings(target?: SettingsTarget) {
      if (!hasTab && !hasMenuEntry) return;
      if (!hasTab && !target) {
        navigation.navigate(ERootScreens.Root, { screen: 'Menu', params: { screen: 'UserSettings', initial: false } });
        return;
      }

      const params = target ?? { screen: EUserSettingsScreens.Initial, params: undefined };
      const root = getRootNavigation(navigation).getState();
      // The tab can't be seen from a screen that lies over the tabs.
      if (hasTab && root?.routes[root.index]?.name === ERootScreens.Root) {
        navigation.navigate(ERootScreens.Root, { screen: 'UserSettingsBottom', params });
      } else {
        navigation.navigate(ERootScreens.UserSettings, params);
      }
    },
  };
}

const isActive = (options: MenuOption[], screen: string) =>
  options.some(({ name, is_active__c }) => name === screen && is_active__c === true);
