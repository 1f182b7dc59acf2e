import { useDeepLinkContext } from '@/customer/links/DeepLinkContext';
import { planLink } from '@/customer/links/planLink';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useListedMenuOptions } from './menu/useListedMenuOptions';

/** How to follow the link that waits, for a screen of the root stack. */
export function useLinkPlan() {
  const link = useDeepLinkContext();
  const rootRouteNames = useRootNavigation().getState().routeNames;
  return planLink(link, { listedOptions: useListedMenuOptions(), rootRouteNames });
}
