import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import type { ProductPrice } from '@/features/products/Product';
import { useTieredPriceInfo } from '@/features/products/useTieredPriceInfo';

/** What a plan costs for the car at the lane. */
export function useTieredPriceInfoAttendantApp(price: ProductPrice | null | undefined) {
  const { isChargePerVehicleMulti, accountVehicles } = useAccountDataNullableAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  return useTieredPriceInfo({
    price,
    vehicleId: currentVehicle?.vehicleId,
    isChargePerVehicleMulti: !!isChargePerVehicleMulti,
    accountVehicles,
  });
}
