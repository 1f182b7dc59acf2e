import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useRetailWashCheckoutAttendant } from '@/attendant/wash-sale/checkout/useRetailWashCheckoutAttendant';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { useSelectWashWalletWashGlobal } from '@/features/wash-wallet/useSelectWashWalletWashGlobal';
import { useHasFreeWashesAttendantApp } from './useHasFreeWashesAttendantApp';

/** Staff stand at the site, and it is open. */
export function useSelectWashWalletWashAttendantApp(handleNavToGetNewWash: () => void) {
  const { served } = useServed();
  const { account, accountVehicles, isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const { vehicleId, setVehicleId } = useVehicleContextAttendantApp();
  const { initiateCheckout, validateAndRedeemCheckout } = useRetailWashCheckoutAttendant();

  return useSelectWashWalletWashGlobal({
    isLocationOpen: true,
    validateAndRedeemCheckout,
    checkoutWithStoredWash: initiateCheckout,
    accountId: account?.external_id__c ?? '',
    accountVehicles: accountVehicles ?? [],
    isChargePerVehicle: isChargePerVehicle ?? false,
    selectedVehicleId: vehicleId,
    selectVehicle: async id => setVehicleId(id),
    ...useFetchGarageVehicles(),
    tunnelSessionId: served.sessionId ?? null,
    takeFreeWash: handleNavToGetNewWash,
    hasFreeWashAvailable: useHasFreeWashesAttendantApp().hasFreeWashes,
    checkoutSessionId: null,
  });
}
