import { outsideNavigate } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { ERootScreens } from '@/features/navigation/ERootScreens';
import { useWashWizardSession } from './WashWizardSessionContext';

export function useWashWalletCardNavActionsCustomerApp() {
  const { currentLocation } = useLocationContext();
  const { isRemoteWash } = useWashWizardSession();
  const openInWashTab = (screen: string, params?: object) =>
    outsideNavigate(ERootScreens.Root, { screen: 'Wash', params: { screen, params } });

  return {
    /** Leads to what the customer can have here, or to the choice of a site. */
    getNewWash() {
      if (currentLocation) openInWashTab('SelectService', { location: currentLocation });
      else openInWashTab(isRemoteWash ? 'RwSelectLocation' : 'LocationNotFound');
    },
  };
}
