import { DevLogger } from '@/core';
import type { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';

/** Gives the way to a game's page. A second tap, while it opens, does nothing. */
export function useOpenGame(route: ERootScreens.Game | ERootScreens.SpinnerGame) {
  const navigation = useRootNavigation();

  return (url?: string) => {
    if (navigation.isFocused()) navigation.navigate(route, { url });
    else DevLogger.error('The screen is registering touches while not being focused');
  };
}
