import { useListedMenuOptions } from '@/customer/menu/useListedMenuOptions';
import { useDeepLinkContext } from '@/features/navigation/DeepLinkContext';
import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { planLink } from './planLink';

/** How to follow the link that waits, for a screen of the root stack. */
export function useLinkPlan() {
  const link = useDeepLinkContext();
  const rootRouteNames = useRootNavigation().getState().routeNames;
  return planLink(link, { listedOptions: useListedMenuOptions(), rootRouteNames });
}
