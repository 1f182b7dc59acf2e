import { DevLogger, useBrandingContext } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { getTabRouteName } from '@/customer/routes/getTabRouteName';
import type { useRootNavigation } from '@/customer/routes/useRootNavigation';

export type RootNavigation = ReturnType<typeof useRootNavigation>;

/** Opens a screen of the app by the name of its menu option, as popups and deals know it. */
export function useInAppLink() {
  const { moreMenuOptions, bottomTabMenuOptions } = useBrandingContext();

  const internalNav = ({ name }: { name: string }, navigation?: RootNavigation) => {
    const isNamed = (option: { name: string }) => option.name === name;

    if (!navigation) {
      DevLogger.warn('No navigator provided');
    } else if (name === 'Wash') {
      const params = { disableAnimation: false, autoSelectWashService: false };
      navigation.navigate(ERootScreens.Root, { screen: 'Wash', params: { screen: 'Initial', params } });
    } else if (moreMenuOptions.some(isNamed)) {
      navigation.navigate(ERootScreens.Root, { screen: 'Menu', params: { screen: name, initial: false } });
    } else if (bottomTabMenuOptions.some(isNamed)) {
      navigation.navigate(ERootScreens.Root, { screen: getTabRouteName(name), params: undefined });
    } else {
      DevLogger.warn(`Screen ${name} does not exist in menu options.`);
    }
  };

  return { internalNav };
}
