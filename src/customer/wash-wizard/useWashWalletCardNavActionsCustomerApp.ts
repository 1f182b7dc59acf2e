import { openWashTab } from '@/customer/routes/openWashTab';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useWashWizardSession } from './WashWizardSessionContext';

export function useWashWalletCardNavActionsCustomerApp() {
  const { currentLocation } = useLocationContext();
  const { isRemoteWash } = useWashWizardSession();

  return {
    /** Leads to what the customer can have here, or to the choice of a site. */
    getNewWash() {
      if (currentLocation) openWashTab('SelectService', { location: currentLocation });
      else if (isRemoteWash) openWashTab('RwSelectLocation');
      else openWashTab('LocationNotFound', { payPerWash: true });
    },
  };
}
