import { type RouteProp, useRoute } from '@react-navigation/native';
import { EkLoadingScreen } from '@/core';
import { useAccountSharingCustomerApp } from '@/customer/account-sharing/useAccountSharingCustomerApp';
import { LocationAndVehicleDetails } from '@/customer/garage/LocationAndVehicleDetails';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import { EkSelectServiceScreen } from '@/customer/wash-tab/select-service/EkSelectServiceScreen';
import { useWashWizardSession } from '@/customer/wash-wizard/WashWizardSessionContext';
import { EkAccountShareLimitReachedGlobal } from '@/features/account-sharing/EkAccountShareLimitReachedGlobal';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { EkLocationNotFoundScreen } from './EkLocationNotFoundScreen';
import { RwSelectLocationScreen } from './RwSelectLocationScreen';
import { WashWalletScreenCustomerApp } from './WashWalletScreenCustomerApp';

/** The next step for a customer who may get a wash, by what they have and where they are. */
export function EkFindLocationScreen() {
  const { payPerWash } = useRoute<RouteProp<WashTabParamList, 'Initial' | 'FindLocation'>>().params ?? {};
  const { isCalculatingDistanceToUser } = useLocationContext();
  const { washWalletBalanceLoading, hasWalletWashesAvailable } = useWashWalletContext();
  const { wizardLocation, isRemoteWash } = useWashWizardSession();
  const { limitReached, numberToRemove } = useAccountSharingCustomerApp();

  if (isCalculatingDistanceToUser || washWalletBalanceLoading) return <EkLoadingScreen />;
  if (!payPerWash && hasWalletWashesAvailable) return <WashWalletScreenCustomerApp />;
  if (wizardLocation) {
    return limitReached ? (
      <LocationAndVehicleDetails location={wizardLocation}>
        <EkAccountShareLimitReachedGlobal numberToRemove={numberToRemove} />
      </LocationAndVehicleDetails>
    ) : (
      <EkSelectServiceScreen location={wizardLocation} />
    );
  }
  return isRemoteWash ? <RwSelectLocationScreen /> : <EkLocationNotFoundScreen />;
}
