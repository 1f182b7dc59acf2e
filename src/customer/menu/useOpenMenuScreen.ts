import { useBrandingContext } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';

/**
 * Gives the way to a screen of the menu from anywhere: in the menu's tab, or over the tabs where the tenant has no such
 * tab. What the tenant's menu lacks leads to its list.
 */
export function useOpenMenuScreen() {
  const { bottomTabMenuOptions, moreMenuOptions } = useBrandingContext();
  const navigation = useRootNavigation();
  const hasMenuTab = bottomTabMenuOptions.some(({ name }) => name === 'Menu');

  return (name: string) => {
    const screen = moreMenuOptions.some(option => option.name === name) ? name : 'Menu';
    const target = { screen, params: undefined, initial: screen === 'Menu' };
    if (hasMenuTab) navigation.navigate(ERootScreens.Root, { screen: 'Menu', params: target });
    else navigation.navigate(ERootScreens.MenuRoot, target);
  };
}
