import type { Invoice } from '@/common';
import { ErrorUtility, useModal } from '@/core';
import { goOn } from '@/features/checkout/paying/goOn';
import { getPaymentMessage } from '@/features/checkout/paying/PaymentNotice';
import { PAYMENT_ERROR } from '@/features/checkout/paying/paymentErrors';
import { usePaymentIntents } from '@/features/checkout/paying/usePaymentIntents';
import { useClaimedPayment } from '@/features/checkout/unclaimed/useClaimedPayment';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { PlanCompletion } from './PlanCompletion';
import { useOneCompletion } from './useOneCompletion';
import { usePendingTerms } from './usePendingTerms';
import { usePrepaidSubscriptionPurchaseApi } from './usePrepaidSubscriptionPurchaseApi';

interface PrepaidSubscriptionCheckout {
  /** The customer's default card. */
  paymentMethodId?: string;
  vehicleId?: number | null;
  requiresVehicleId: boolean;
  refresh: () => Promise<unknown>;
  goToAcknowledgement: () => unknown;
  handleOnCompleteNav: () => unknown;
}

/**
 * Ends a sign-up for a term that is paid at once. What fails after the payment is done again at the next attempt, and no
 * money is taken for it.
 */
export function useCompletePrepaidSubscriptionCheckoutGlobal({
  paymentMethodId,
  vehicleId,
  requiresVehicleId,
  refresh,
  goToAcknowledgement,
  handleOnCompleteNav,
}: PrepaidSubscriptionCheckout) {
  const {
    selectedPrice,
    prepaidSubscriptionInvoice: invoice,
    setPrepaidSubscriptionInvoice,
    prepaidSubscriptionPurchaserZipCode,
  } = usePlanSignup();
  const { closest_location_external_id } = useClosestLocation();
  const { payInvoiceWithPaymentSheet } = usePaymentIntents();
  const { claimPayment, getGoods } = useClaimedPayment(invoice, { kind: 'prepaidTerm' });
  const { getPurchase } = usePrepaidSubscriptionPurchaseApi();
  const { showError, showLoadingWithText, close, closeLoading } = useModal();
  const { isPending, acceptIfPending } = usePendingTerms();
  const { loading, complete } = useOneCompletion();

  const findWhatIsMissing = () => {
    if (!invoice) return 'Unable to load checkout invoice. Please try again.';
    if (!selectedPrice || !closest_location_external_id) return 'Missing prepaid subscription checkout details.';
    if (!prepaidSubscriptionPurchaserZipCode) {
      return 'Unable to determine purchaser zip code. Please try again.';
    }
    if (!paymentMethodId) return 'Please add a payment method before purchasing plan.';
    if (requiresVehicleId && !vehicleId) return 'Please select a vehicle before purchasing plan.';
    return undefined;
  };

  const pay = async (due: Invoice) => {
    showLoadingWithText('Preparing payment...');
    const payment = await claimPayment(() =>
      payInvoiceWithPaymentSheet({
        invoice: due,
        paymentSheetParams: { allowSavedPaymentMethodsOverride: true, onReadyToPresent: close },
        onChange: setPrepaidSubscriptionInvoice,
        // Also when the screen has gone, and nothing below follows.
      }).finally(closeLoading),
    );
    if (payment.status === EPaymentSheetStatus.Error) showError(PAYMENT_ERROR);
    if (payment.status !== EPaymentSheetStatus.Paid) return false;

    showLoadingWithText('Completing checkout...');
    await getGoods(options => getPurchase(payment.invoice.id, options), 'plan');
    await goOn(refresh);
    close();
    await goOn(handleOnCompleteNav);
    return true;
  };

  const purchase = async (signature?: string) => {
    await acceptIfPending(signature);
    const missing = findWhatIsMissing();
    if (!missing && invoice) return pay(invoice);
    showError(missing);
    return false;
  };

  const fail = (error: unknown) => {
    close();
    ErrorUtility.captureError(error);
    showError(getPaymentMessage(error, 'We encountered an error completing checkout. Please try again.'));
    return false;
  };

  const completePrepaidSubscriptionPurchase = (signature?: string) => complete(() => purchase(signature).catch(fail));

  return {
    loading,
    completePaymentScreenStep: async () => {
      if (!isPending) return completePrepaidSubscriptionPurchase();
      goToAcknowledgement();
      return false;
    },
    completePrepaidSubscriptionPurchase,
    completeAcknowledgementScreenStep: completePrepaidSubscriptionPurchase,
  } satisfies PlanCompletion & {
    completePrepaidSubscriptionPurchase: PlanCompletion['completeAcknowledgementScreenStep'];
  };
}
