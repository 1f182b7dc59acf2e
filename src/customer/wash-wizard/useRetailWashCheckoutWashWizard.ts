import { useRef } from 'react';
import { EResponseType } from '@/common';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
import type { CheckoutAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useInitiateCheckoutResponse } from '@/features/wash-checkout/useInitiateCheckoutResponse';
import { useRetailWashCheckout } from '@/features/wash-checkout/useRetailWashCheckout';
import { useValidateAndRedeemResponse } from '@/features/wash-checkout/useValidateAndRedeemResponse';
import { useRetailWashCheckoutNavWashWizard } from './useRetailWashCheckoutNavWashWizard';
import { useWashWizardSession } from './WashWizardSessionContext';

export const useInitiateCheckoutResponseWashWizard = () =>
  useInitiateCheckoutResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

export const useValidateAndRedeemResponseWashWizard = () =>
  useValidateAndRedeemResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

/** The checkout that all screens of the customer app use. */
export function useRetailWashCheckoutWashWizard() {
  const { joinSession } = useWashWizardSession();
  const { cleanUpInvoice } = useDiscardInvoice();
  const handleResponse = useInitiateCheckoutResponseWashWizard();
  const isSameSession = useRef<() => boolean>(() => true);

  const checkout = useRetailWashCheckout({
    handleInitiateCheckoutResponse: (answer: CheckoutAnswer) =>
      // Who has started over, or taken another vehicle, isn't asked to pay for what they wanted before.
      answer.type === EResponseType.PaymentRequired && !isSameSession.current()
        ? cleanUpInvoice(answer.amountDue?.invoice)
        : handleResponse(answer),
    handleRedeeemCheckoutResponse: useValidateAndRedeemResponseWashWizard(),
  });

  return {
    ...checkout,
    async initiateCheckout(request: CheckoutRequest) {
      if (!checkout.initiatingCheckout) isSameSession.current = joinSession();
      await checkout.initiateCheckout(request);
    },
  };
}
