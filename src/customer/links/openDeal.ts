import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { Deal } from '@/features/deals/Deal';
import type { RootNavigation } from './useInAppLink';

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
