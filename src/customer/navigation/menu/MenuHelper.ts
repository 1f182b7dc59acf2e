import { MENU_ENTRIES } from './menuEntries';

/** What kind of entry a name in the tenant's menu stands for. */
export const MenuHelper = {
  getDefaultIcon: (name: string) => MENU_ENTRIES.get(name)?.icon ?? 'help',
  /** Has a screen of its own in the menu's stack. */
  isNavigationMenuKey: (name: string) => Boolean(MENU_ENTRIES.get(name)?.getComponent),
  /** Acts without a screen. */
  isSpecialMenuKey: (name: string) => MENU_ENTRIES.has(name) && !MenuHelper.isNavigationMenuKey(name),
  isUrlMenuKey: (name: string) => !MENU_ENTRIES.has(name),
};
