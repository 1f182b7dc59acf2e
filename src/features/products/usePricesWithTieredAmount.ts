import { getPricesWithTierAmount } from '@/common';
import { type AccountVehicle, useBrandingContext } from '@/core';
import type { ProductPrice } from './Product';
import { useProductsContext } from './ProductsContext';

export interface VehiclePricing {
  vehicleId?: number | null;
  /** Whether each further vehicle of the account may cost less. */
  isChargePerVehicleMulti: boolean;
  accountVehicles?: AccountVehicle[] | null;
}

/**
 * Gives a function that sets what plans cost for this vehicle as the `amount` of their prices. Without a vehicle it is
 * what they cost for the next one.
 */
export function useCalculatePricesWithTieredAmount({
  vehicleId,
  isChargePerVehicleMulti,
  accountVehicles,
}: VehiclePricing) {
  const { findChildPrices } = useProductsContext();
  const { info } = useBrandingContext();

  return (prices?: readonly ProductPrice[] | null): ProductPrice[] | undefined => {
    const families = prices?.map(price => ({
      price,
      childPriceIds: findChildPrices(price.id)?.map(({ id }) => id) ?? [],
    }));
    return (
      families &&
      getPricesWithTierAmount({
        prices: families,
        vehicleId,
        isChargePerVehicleMulti,
        accountVehicles: accountVehicles ?? [],
        limitPerPlan: info?.limit_multi_vehicle_discounts_to_vehicles_same_plan_level_only ?? false,
      })
    );
  };
}

export function usePricesWithTieredAmount({
  prices,
  ...pricing
}: VehiclePricing & { prices?: readonly ProductPrice[] | null }) {
  return useCalculatePricesWithTieredAmount(pricing)(prices);
}
