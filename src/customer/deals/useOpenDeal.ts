import type { Deal } from '@/features/deals/Deal';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';

/** Gives the way to a deal. From elsewhere the tab with the deals comes to the front first, and shows when it is closed. */
export function useOpenDeal({ selectTab }: { selectTab: boolean }) {
  const navigation = useRootNavigation();

  return ({ id, name }: Pick<Deal, 'id' | 'name'>) => {
    if (selectTab) navigation.navigate(ERootScreens.Root, { screen: 'Deals', params: undefined });
    navigation.navigate(ERootScreens.DealsRoot, { screen: 'Details', params: { dealName: name, dealId: id } });
  };
}
