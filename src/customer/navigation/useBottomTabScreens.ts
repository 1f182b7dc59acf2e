import { useBrandingContext } from '@/core';
import { useMenuConditions } from '@/customer/menu/useMenuConditions';
import { createTabs } from './createTabs';
import { TAB_SCREENS } from './tabScreens';
import { useBottomTabCounts } from './useBottomTabCounts';

/** The tenant's tabs, as far as the account and the closest site allow them. */
export function useBottomTabScreens() {
  const { bottomTabMenuOptions } = useBrandingContext();
  const conditions = useMenuConditions();
  const counts = useBottomTabCounts();

  const options = bottomTabMenuOptions.filter(({ name }) => TAB_SCREENS.get(name)?.isFor?.(conditions) ?? true);
  return createTabs(options, counts);
}
