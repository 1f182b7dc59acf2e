import { useDeepLinkContext } from '@/customer/links/DeepLinkContext';
import { useListedMenuOptions } from '@/customer/menu/useListedMenuOptions';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { planLink } from './planLink';

/** How to follow the link that waits, for a screen of the root stack. */
export function useLinkPlan() {
  const link = useDeepLinkContext();
  const rootRouteNames = useRootNavigation().getState().routeNames;
  return planLink(link, { listedOptions: useListedMenuOptions(), rootRouteNames });
}
