import { calculateSubscriptionNumber, findPriceAtQuantity, getStripeBaseTierUnitAmountInCents } from '@/common';
import { useBrandingContext } from '@/core';
import type { ProductPrice } from './Product';
import { useProductsContext } from './ProductsContext';
import { getPriceInfo, NO_PRICE_INFO, type PriceInfo } from './prices/getPriceInfo';
import type { VehiclePricing } from './usePricesWithTieredAmount';

type TieredPriceInput = VehiclePricing & { price?: ProductPrice | null };

/** What a plan costs for one vehicle of the account. */
export function useTieredPriceInfo({
  price,
  vehicleId,
  isChargePerVehicleMulti,
  accountVehicles,
}: TieredPriceInput): PriceInfo {
  const { findChildPrices } = useProductsContext();
  const { info } = useBrandingContext();
  if (!price) return NO_PRICE_INFO;

  const describe = (cents: number) => getPriceInfo(cents, price.interval_type, price.interval_count);
  if (typeof price.prepaid_price_in_cents === 'number') return describe(price.prepaid_price_in_cents);
  if (!price.metadata.Tiers?.length) return NO_PRICE_INFO;
  if (!isChargePerVehicleMulti) return describe(getStripeBaseTierUnitAmountInCents(price.metadata));

  const vehicleNumber = vehicleId
    ? calculateSubscriptionNumber({
        accountVehicles: accountVehicles ?? [],
        selectedVehicleId: vehicleId,
        limitPerPlan: info?.limit_multi_vehicle_discounts_to_vehicles_same_plan_level_only ?? false,
        priceId: price.id,
        childPriceIds: findChildPrices(price.id)?.map(({ id }) => id) ?? [],
      })
    : 1;
  return describe(findPriceAtQuantity(price, vehicleNumber));
}
