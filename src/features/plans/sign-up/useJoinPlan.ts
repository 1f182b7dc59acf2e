import { EAccountApproach, EConfigurableText, EStripeSubscriptionStatus } from '@/common';
import { EPurchaseType, type StripeSubscription, useConfigurableText, useFirebase, useModal } from '@/core';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import { goOn } from '@/features/checkout/paying/goOn';
import { VEHICLE_ERROR } from '@/features/checkout/paying/paymentErrors';
import {
  EPromoCodeDeviceUseUpdateType,
  useCouponWithDevice,
} from '@/features/checkout/promo-validation/useCouponWithDevice';
import { useUnclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { PlanPaymentResult, PlanPaymentSetup, PlanPurchase } from './ProcessPayment';

/**
 * Buys a membership. Once the server has made it, the customer is a member: what fails after that is reported, and
 * leads nobody back to pay again.
 */
export function useJoinPlan({
  createUserSubscription,
  createVehicleSubscription,
  accountApproach,
  vehicleId,
  refresh,
  handleActionComplete,
}: PlanPaymentSetup) {
  const { showError, updateActionComplete, close } = useModal();
  const text = useConfigurableText();
  const { logPurchase } = useFirebase();
  const { closest_location_external_id, latitude, longitude } = useClosestLocation();
  const countUse = useCouponWithDevice();
  const { claimEarlier } = useUnclaimedPurchases();

  const create = ({ promoCode, ...purchase }: PlanPurchase): Promise<StripeSubscription> => {
    const details = {
      ...purchase,
      promoCodeId: promoCode?.stripe_promotion_code_id,
      closest_location_external_id,
    };
    if (accountApproach !== EAccountApproach.ChargePerVehicleMulti) return createUserSubscription(details);
    if (!vehicleId) throw new Error(VEHICLE_ERROR);
    return createVehicleSubscription(vehicleId, { ...details, latitude, longitude });
  };

  return async (purchase: PlanPurchase, showSuccessModal = false): Promise<PlanPaymentResult> => {
    // A term may have been paid before the app was closed.
    await claimEarlier();
    const subscription = await countUse(
      purchase.promoCode?.coupon,
      async () => create(purchase),
      EPromoCodeDeviceUseUpdateType.Add,
    );
    if (subscription.status === EStripeSubscriptionStatus.Incomplete) {
      showError('There was an error processing your payment. Please verify your payment method and try again.');
      return { status: EResponseStatus.Error };
    }

    const { latest_invoice } = subscription;
    if (latest_invoice) {
      const { id: transactionId, amount_paid } = latest_invoice;
      logPurchase({ value: amount_paid / 100, transactionId, purchaseType: EPurchaseType.Subscription });
    }
    await goOn(refresh);
    if (showSuccessModal) {
      updateActionComplete({
        submitting: false,
        successTextTitle: text(EConfigurableText.MembershipPurchaseComplete, 'Purchase complete!!'),
      });
    } else {
      close();
    }
    await goOn(handleActionComplete);
    return { status: EResponseStatus.Paid, subscription };
  };
}
