import { EAccountApproach, EStripeSubscriptionStatus } from '@/common';
import { ErrorUtility, useModal } from '@/core';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import { goOn } from '@/features/checkout/paying/goOn';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';
import { PROMO_CODE_ERROR, UPDATE_SUBSCRIPTION_ERROR, VEHICLE_ERROR } from '@/features/checkout/paying/paymentErrors';
import type { PlanPaymentResult, PlanPaymentSetup, PlanPurchase } from './ProcessPayment';
import { useApplyPromoCodeToChange } from './useApplyPromoCodeToChange';

/** Moves a membership to another price. */
export function useChangePlan({
  modifyUserSubscription,
  modifyVehicleSubscription,
  accountApproach,
  vehicleId,
  tunnelSessionId,
  applyPromoCode,
  refresh,
  handleActionComplete,
}: PlanPaymentSetup) {
  const { showError, updateActionComplete, close } = useModal();
  const applyToChange = useApplyPromoCodeToChange({ applyPromoCode });

  const modify = async (priceId: number) => {
    if (accountApproach !== EAccountApproach.ChargePerVehicleMulti) return modifyUserSubscription(priceId);
    if (!vehicleId) throw new Error(VEHICLE_ERROR);
    return modifyVehicleSubscription(priceId, vehicleId, tunnelSessionId);
  };

  return async (
    { priceId, promoCode }: PlanPurchase,
    showSuccessModal = false,
  ): Promise<PlanPaymentResult | undefined> => {
    const subscription = await ErrorUtility.watchError(() => modify(priceId)).catch(error => {
      const message = error instanceof PaymentUncertainError ? error.message : UPDATE_SUBSCRIPTION_ERROR;
      updateActionComplete({ submitting: false, error: { message } });
    });
    if (!subscription) return undefined;

    const hasPromoCode = !promoCode || (await applyToChange(subscription.id, promoCode));
    if (promoCode) await goOn(refresh);
    if (!hasPromoCode) showError(PROMO_CODE_ERROR);
    else if (showSuccessModal) updateActionComplete({ submitting: false, successTextTitle: 'Success' });
    else close();
    goOn(handleActionComplete);
    const isActive = subscription.status === EStripeSubscriptionStatus.Active;
    return { status: isActive ? EResponseStatus.Paid : EResponseStatus.Warning, subscription };
  };
}
