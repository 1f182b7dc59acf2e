import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { ProductPrice } from '@/features/products/Product';
import { useTieredPriceInfo } from '@/features/products/useTieredPriceInfo';

/** What a plan costs for the vehicle that the customer has selected. */
export function useTieredPriceInfoCustomerApp(price: ProductPrice | null | undefined) {
  const { isChargePerVehicleMulti, accountVehicles } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  return useTieredPriceInfo({ price, vehicleId: selectedVehicle?.id, isChargePerVehicleMulti, accountVehicles });
}
