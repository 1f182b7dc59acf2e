import { STRIPE_INTERVAL_MAPPING } from '@/common';
import { useModal } from '@/core';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useChooseVehicleForPlan } from './useChooseVehicleForPlan';
import type { UnredeemedPlan } from './useGetUnredeemedPromotiuons';

/** Lets the customer choose the vehicle that a prepaid plan is for. */
export function useActivatePlan() {
  const { allActiveProducts } = useProductsContext();
  const { showError } = useModal();
  const chooseVehicle = useChooseVehicleForPlan();

  return ({ id: prepaidPlanId, data }: UnredeemedPlan) => {
    const price = allActiveProducts
      ?.find(({ id }) => id === data.productId)
      ?.prices.find(
        ({ interval_count, interval_type }) =>
          interval_count === data.intervalCount && interval_type === STRIPE_INTERVAL_MAPPING[data.stripeIntervalId],
      );
    if (price) chooseVehicle({ prepaidPlanId, priceId: price.id, duration: data.durationInMonths });
    else showError('This plan is not available. Please contact support.');
  };
}
