import { calculateIsActiveSubscription, EPauseStatus, getDaysSince, isPrepaidTermReactivateRestricted } from '@/common';
import { useBrandingContext } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useProductsContext } from '@/features/products/ProductsContext';
import { type MemberRights, useAllowModifyPlan } from './useAllowModifyPlan';

/** What the customer may do with the selected vehicle and its plan. */
export function useGarageModificationHelpersGlobal({
  pauseStatus,
  ...rights
}: MemberRights & { pauseStatus: EPauseStatus }) {
  const { info } = useBrandingContext();
  const { selectedVehicle } = useGarageContext();
  const { findPriceById } = useProductsContext();
  const { selectedSubscription, isFleetPayPerWash, memberPriceId } = rights;
  const isRunning = calculateIsActiveSubscription(selectedSubscription);

  return {
    allowedToModifyPlan: useAllowModifyPlan(rights),
    allowedToTransfer:
      isFleetPayPerWash ||
      mayBeTransferred(selectedVehicle?.accountVehicle.vehicle.transfer_date, info?.transfer_vehicle_limit__c),
    showReactivate:
      isRunning &&
      selectedSubscription?.cancel_at_period_end === true &&
      !isPrepaidTermReactivateRestricted(findPriceById(memberPriceId), selectedSubscription.metadata),
    showUnpause: isRunning && info?.allow_in_app_unpause_subscription === true && pauseStatus !== EPauseStatus.None,
  };
}

/** A vehicle takes the place of another only so often. */
function mayBeTransferred(transferDate: string | null | undefined, limitInDays: number | null | undefined) {
  return !transferDate || !limitInDays || getDaysSince(new Date(transferDate)) >= limitInDays;
}
