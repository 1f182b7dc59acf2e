import type { MenuOption } from '@/core';
import { mapDeprecatedIconName } from '@/customer/menu/mapDeprecatedIconName';
import { getTabRouteName } from '@/customer/routes/getTabRouteName';
import { parseWidgetPage } from '@/customer/widget-pages/parseWidgetPage';
import { TAB_SCREENS, WIDGET_PAGE } from './tabScreens';
import type { TabCounts } from './useBottomTabCounts';

export type Tab = ReturnType<typeof createTabs>[number];

/** The tabs that the tenant has chosen, without those that the app doesn't know. */
export function createTabs(options: MenuOption[], counts: TabCounts) {
  const tabs = options.flatMap(option => {
    const screen = option.configurablePage ? getWidgetPage(option) : TAB_SCREENS.get(option.name);
    if (!screen) return [];

    const routeName = getTabRouteName(option.name);
    return {
      option,
      routeName,
      getComponent: screen.getComponent,
      icon: option.icon__c ? mapDeprecatedIconName(option.icon__c) : screen.icon,
      title: option.display_name__c ?? '',
      label: routeName === option.name ? (option.display_name__c ?? routeName) : routeName,
      badge: (screen.badge && counts[screen.badge]) || undefined,
    };
  });
  // Two tabs of one name would keep the whole app from starting.
  return tabs.filter((tab, index) => tabs.findIndex(({ routeName }) => routeName === tab.routeName) === index);
}

function getWidgetPage(option: MenuOption) {
  if (parseWidgetPage(option)) return WIDGET_PAGE;
  console.warn(`Page JSON for menu option ${option.name} is not valid.`);
}
