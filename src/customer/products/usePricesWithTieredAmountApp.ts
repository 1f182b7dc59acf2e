import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { ProductPrice } from '@/features/products/Product';
import { useCalculatePricesWithTieredAmount } from '@/features/products/usePricesWithTieredAmount';

/** For the vehicle that the customer has selected. */
export function useCalculatePricesWithTieredAmountApp() {
  const { isChargePerVehicleMulti, accountVehicles } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  return useCalculatePricesWithTieredAmount({
    vehicleId: selectedVehicle?.id,
    isChargePerVehicleMulti,
    accountVehicles,
  });
}

export const usePricesWithTieredAmountApp = (prices?: readonly ProductPrice[] | null) =>
  useCalculatePricesWithTieredAmountApp()(prices);
