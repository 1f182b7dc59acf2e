import { EAccountApproach, EErrorId, EStripeSubscriptionStatus } from '@/common';
import { ApiUtility, ErrorUtility, useModal } from '@/core';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import { goOn } from '@/features/checkout/paying/goOn';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { PAUSED_ERROR, UPDATE_SUBSCRIPTION_ERROR, VEHICLE_ERROR } from '@/features/checkout/paying/paymentErrors';
import type { PlanPaymentResult, PlanPaymentSetup, PlanPurchase } from './ProcessPayment';

/** Moves a membership to another price. */
export function useChangePlan({
  modifyUserSubscription,
  modifyVehicleSubscription,
  accountApproach,
  vehicleId,
  tunnelSessionId,
  handleActionComplete,
}: PlanPaymentSetup) {
  const { updateActionComplete, close } = useModal();

  const modify = async (priceId: number) => {
    if (accountApproach !== EAccountApproach.ChargePerVehicleMulti) return modifyUserSubscription(priceId);
    if (!vehicleId) throw new Error(VEHICLE_ERROR);
    return modifyVehicleSubscription(priceId, vehicleId, tunnelSessionId);
  };

  return async ({ priceId }: PlanPurchase, showSuccessModal = false): Promise<PlanPaymentResult | undefined> => {
    const subscription = await ErrorUtility.watchError(() => modify(priceId)).catch(error => {
      updateActionComplete({ submitting: false, error: { message: explainFailure(error) } });
    });
    if (!subscription) return undefined;

    if (showSuccessModal) updateActionComplete({ submitting: false, successTextTitle: 'Success' });
    else close();
    goOn(handleActionComplete);
    const isActive = subscription.status === EStripeSubscriptionStatus.Active;
    return { status: isActive ? EResponseStatus.Paid : EResponseStatus.Warning, subscription };
  };
}

function explainFailure(error: unknown) {
  const isPaused = ApiUtility.isError(error) && error.known?.id === EErrorId.SubscriptionCannotUpdatePaused;
  return getPaymentMessage(error, isPaused ? PAUSED_ERROR : UPDATE_SUBSCRIPTION_ERROR);
}
