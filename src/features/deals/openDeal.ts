import type { RootNavigation } from '@/features/links/useInAppLink';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import type { Deal } from './Deal';

interface OpenDealOptions {
  /** For deals that are opened from elsewhere: whoever closes the deal finds the others. */
  selectDealsTab?: boolean;
}

export function openDeal(
  navigation: RootNavigation,
  { id, name }: Pick<Deal, 'id' | 'name'>,
  { selectDealsTab = false }: OpenDealOptions = {},
) {
  if (selectDealsTab) navigation.navigate(ERootScreens.Root, { screen: 'Deals', params: undefined });
  navigation.navigate(ERootScreens.DealsRoot, { screen: 'Details', params: { dealName: name, dealId: id } });
}
