import { useAccountData } from '@/features/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { ProductPrice } from './Product';
import { useTieredPriceInfo } from './useTieredPriceInfo';

/** What a plan costs for the vehicle that the customer has selected. */
export function useTieredPriceInfoCustomerApp(price: ProductPrice | null | undefined) {
  const { isChargePerVehicleMulti, accountVehicles } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  return useTieredPriceInfo({ price, vehicleId: selectedVehicle?.id, isChargePerVehicleMulti, accountVehicles });
}
