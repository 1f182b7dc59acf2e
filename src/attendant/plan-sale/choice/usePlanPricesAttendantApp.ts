import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAccountApproach } from '@/common';
import { useBrandingContext } from '@/core';
import type { Product } from '@/features/products/Product';
import { useCalculatePricesWithTieredAmount } from '@/features/products/usePricesWithTieredAmount';

/** Gives a function that sets what plans cost the customer at the lane, who may be new. */
export function useAttendantWizardCalculatePriceWithTieredAmount() {
  const { info } = useBrandingContext();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { vehicleId } = useVehicleContextAttendantApp();

  return useCalculatePricesWithTieredAmount({
    vehicleId,
    isChargePerVehicleMulti: info?.account_standard_approach__c === EAccountApproach.ChargePerVehicleMulti,
    accountVehicles: impersonatedUserZudContext?.accountContext.accountVehicles,
  });
}

export const useAttendantWizardPricesWithTieredAmount = (product: Product | null | undefined) =>
  useAttendantWizardCalculatePriceWithTieredAmount()(product?.prices);
