import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useLocationHours } from '@/features/site-hours/useLocationHours';
import { useSelectWashWalletWashGlobal } from '@/features/wash-wallet/useSelectWashWalletWashGlobal';
import { useHasFreeWashesCustomerApp } from './useHasFreeWashesCustomerApp';
import { useNotOnSiteModal } from './useNotOnSiteModal';
import { useRetailWashCheckoutWashWizard } from './useRetailWashCheckoutWashWizard';
import { useWashWalletCardNavActionsCustomerApp } from './useWashWalletCardNavActionsCustomerApp';
import { useWashWizardSession } from './WashWizardSessionContext';

/** With `opensMapsOfSite`, customers who are at no site are shown the way to that of the wash, else all sites. */
export function useSelectWashWalletWashCustomerApp(opensMapsOfSite: boolean) {
  const { currentLocation } = useLocationContext();
  const { isLocationOpen, loadingLocationHours, showLocationClosedModal } = useLocationHours(currentLocation);
  const { account, accountVehicles, isChargePerVehicle } = useAccountData();
  const { selectedVehicle, selectVehicle, fetchGarageVehicles } = useGarageContext();
  const { initiateCheckout, validateAndRedeemCheckout } = useRetailWashCheckoutWashWizard();

  return useSelectWashWalletWashGlobal({
    isLocationOpen,
    loadingLocationHours,
    showLocationClosedModal,
    showNotOnSiteModal: useNotOnSiteModal(opensMapsOfSite),
    validateAndRedeemCheckout,
    checkoutWithStoredWash: initiateCheckout,
    accountId: account.external_id__c,
    accountVehicles,
    isChargePerVehicle,
    selectedVehicleId: selectedVehicle?.id ?? null,
    selectVehicle,
    fetchGarageVehicles,
    tunnelSessionId: null,
    takeFreeWash: useWashWalletCardNavActionsCustomerApp().getNewWash,
    hasFreeWashAvailable: useHasFreeWashesCustomerApp().hasFreeWashes,
    checkoutSessionId: useWashWizardSession().checkoutSessionId,
  });
}
