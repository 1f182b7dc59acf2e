import { CommonActions } from '@react-navigation/native';
import { ErrorUtility } from '@/core';
import { useDeepLinkContext } from '@/customer/links/DeepLinkContext';
import { useOpenMenuScreen } from '@/customer/menu/useOpenMenuScreen';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { incomingLinks } from '@/sdk/incoming-links';
import { openLink } from '@/sdk/links';
import { useOnMoreMenuPress } from './menu/useOnMoreMenuPress';
import { useHandleEditVehicleDeepLink } from './useHandleEditVehicleDeepLink';
import { useLinkPlan } from './useLinkPlan';

/** Gives the step that follows the link that waits. */
export function useHandleDeepLinkNav() {
  const { queryParams, setUrl } = useDeepLinkContext();
  const plan = useLinkPlan();
  const navigation = useRootNavigation();
  const { handleEditVehicleRedirect } = useHandleEditVehicleDeepLink();
  const { getOnPress } = useOnMoreMenuPress(useOpenMenuScreen());

  return () => {
    if (plan?.tab) navigation.navigate(ERootScreens.Root, plan.tab);
    if (plan?.menuOption) getOnPress(plan.menuOption)();
    if (plan?.vehicle) handleEditVehicleRedirect(plan.vehicle);
    if (plan?.route) navigation.dispatch(CommonActions.navigate(plan.route.screen, plan.route.params));
    if (plan?.page) openLink(plan.page).catch(error => ErrorUtility.captureError(error));
    // A link to a mere tab stays: the tabs open there again after the next sign-in.
    if (!plan || queryParams) setUrl();
    else incomingLinks.markFollowed();
  };
}
