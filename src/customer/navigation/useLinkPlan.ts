import { useDeepLinkContext } from '@/customer/links/DeepLinkContext';
import { planLink } from '@/customer/links/planLink';
import { useListedMenuOptions } from '@/customer/menu/useListedMenuOptions';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';

/** How to follow the link that waits, for a screen of the root stack. */
export function useLinkPlan() {
  const link = useDeepLinkContext();
  const rootRouteNames = useRootNavigation().getState().routeNames;
  return planLink(link, { listedOptions: useListedMenuOptions(), rootRouteNames });
}
