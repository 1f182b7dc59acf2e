import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { useRetailWashNavToCheckoutContext } from '@/attendant/wash-sale/checkout/RetailWashNavToCheckoutContext';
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
  const { isWashWanted } = useRetailWashNavToCheckoutContext();

  /** The customer keeps the wash for a car that has one by now. */
  const redeemIfWanted =
    <Request extends unknown[]>(redeem: (...request: Request) => Promise<unknown>) =>
    async (...request: Request) =>
      (await isWashWanted()) && redeem(...request);

  return useSelectWashWalletWashGlobal({
    isLocationOpen: true,
    validateAndRedeemCheckout: redeemIfWanted(validateAndRedeemCheckout),
    checkoutWithStoredWash: redeemIfWanted(initiateCheckout),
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
