import { DevLogger, openWebBrowserAsync } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGoToInitialWashScreen } from '@/customer/home/useGoToInitialWashScreen';
import { useLocationHasVacuum } from '@/customer/home/useLocationHasVacuum';
import { useInAppLink } from '@/customer/links/useInAppLink';
import { StoreReviewService } from '@/customer/popups/StoreReviewService';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { WidgetAction } from './WidgetPageConfig';

type ActionOf<Type> = Extract<WidgetAction, { type: Type }>;

export function useWidgetActions() {
  const navigation = useRootNavigation();
  const { internalNav } = useInAppLink();
  const specialActions = useSpecialActions();

  const openExternalLink = ({ url, urlType, headerText }: ActionOf<'EXTERNAL_LINK'>) => {
    if (urlType === 'EMBEDDED') {
      navigation.navigate(ERootScreens.WebPage, { title: headerText ?? '', url: url ?? '' });
    } else if (url) {
      openWebBrowserAsync(url).catch(ignoreReported);
    }
  };
  const runSpecialAction = ({ action }: ActionOf<'SPECIAL_ACTION'>) => {
    if (Object.hasOwn(specialActions, action)) specialActions[action]();
    else DevLogger.warn(`Action not supported: ${action}`);
  };

  const handleAction = (action?: WidgetAction | null) => {
    if (!action) DevLogger.warn('Action is undefined.');
    switch (action?.type) {
      case 'EXTERNAL_LINK':
        return openExternalLink(action);
      case 'IN_APP_LINK':
        return internalNav({ name: action.page ?? '' }, navigation);
      case 'SPECIAL_ACTION':
        return runSpecialAction(action);
      default:
        DevLogger.warn('Action not handled by widget.');
    }
  };

  return { handleAction };
}

function useSpecialActions(): Record<ActionOf<'SPECIAL_ACTION'>['action'], () => void> {
  const navigation = useRootNavigation();
  const { isChargePerVehicleMulti } = useAccountData();
  const { currentLocation } = useLocationContext();
  const [vacuum, loadingVacuum] = useLocationHasVacuum(currentLocation?.external_id__c);
  const startWash = useGoToInitialWashScreen();

  return {
    START_A_WASH: startWash,
    RATE_THIS_APP: () => void StoreReviewService.tryRequest().catch(ignoreReported),
    BECOME_A_MEMBER() {
      // Vehicles that have plans of their own get them in the garage.
      if (isChargePerVehicleMulti) {
        navigation.navigate(ERootScreens.Root, { screen: 'GarageTab', params: { screen: 'Initial' } });
      } else {
        navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params: undefined });
      }
    },
    START_A_VACUUM() {
      if (currentLocation && vacuum && !loadingVacuum) {
        openWashTab('Initial', { autoSelectWashService: false, washTypeId: vacuum.external_id__c });
      } else {
        startWash();
      }
    },
  };
}

function ignoreReported() {
  // The page is still there to try again.
}
