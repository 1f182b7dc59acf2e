import { useRef } from 'react';
import { EResponseType } from '@/common';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
import type { CheckoutAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useInitiateCheckoutResponse } from '@/features/wash-checkout/useInitiateCheckoutResponse';
import { type CheckoutHandlers, useRetailWashCheckout } from '@/features/wash-checkout/useRetailWashCheckout';
import { useValidateAndRedeemResponse } from '@/features/wash-checkout/useValidateAndRedeemResponse';
import { unclaimedWashes } from './unclaimed-washes/unclaimedWashes';
import { useRetailWashCheckoutNavWashWizard } from './useRetailWashCheckoutNavWashWizard';
import { useWashWizardSession } from './WashWizardSessionContext';

export const useInitiateCheckoutResponseWashWizard = () =>
  useInitiateCheckoutResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

export function useValidateAndRedeemResponseWashWizard(): CheckoutHandlers['handleRedeeemCheckoutResponse'] {
  const handleResponse = useValidateAndRedeemResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

  return (answer, invoice, ...more) => {
    if (invoice && answer.type === EResponseType.Code) unclaimedWashes.forget(invoice.id);
    return handleResponse(answer, invoice, ...more);
  };
}

/** The checkout that all screens of the customer app use. */
export function useRetailWashCheckoutWashWizard() {
  const { joinSession } = useWashWizardSession();
  const { cleanUpInvoice } = useDiscardInvoice();
  const handleResponse = useInitiateCheckoutResponseWashWizard();
  const { fetchUserActivity } = useUserActivity();
  const isSameSession = useRef<() => boolean>(() => true);
  const hasAnswer = useRef(false);

  const checkout = useRetailWashCheckout({
    handleInitiateCheckoutResponse(answer: CheckoutAnswer) {
      hasAnswer.current = true;
      // Who has started over, or taken another vehicle, isn't asked to pay for what they wanted before.
      return answer.type === EResponseType.PaymentRequired && !isSameSession.current()
        ? cleanUpInvoice(answer.amountDue?.invoice)
        : handleResponse(answer);
    },
    handleRedeeemCheckoutResponse: useValidateAndRedeemResponseWashWizard(),
  });

  return {
    ...checkout,
    async initiateCheckout(request: CheckoutRequest) {
      if (checkout.initiatingCheckout) return checkout.initiateCheckout(request);
      isSameSession.current = joinSession();
      hasAnswer.current = false;
      await checkout.initiateCheckout(request);
      // The wash may have its code all the same, and then the wash tab shows it. The request reports a failure.
      if (!hasAnswer.current) fetchUserActivity().catch(() => {});
    },
  };
}
