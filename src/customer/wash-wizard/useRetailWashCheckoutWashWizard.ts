import { useRef } from 'react';
import { EResponseType } from '@/common';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
import { unclaimedPurchases } from '@/features/checkout/unclaimed/UnclaimedPurchase';
import type { CheckoutAnswer } from '@/features/wash-checkout/CheckoutAnswer';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useInitiateCheckoutResponse } from '@/features/wash-checkout/useInitiateCheckoutResponse';
import { type CheckoutHandlers, useRetailWashCheckout } from '@/features/wash-checkout/useRetailWashCheckout';
import { useValidateAndRedeemResponse } from '@/features/wash-checkout/useValidateAndRedeemResponse';
import { toShownCode } from './codes/unusedCode';
import { useClaimBeforeSale } from './unclaimed-washes/useClaimBeforeSale';
import { useRetailWashCheckoutNavWashWizard } from './useRetailWashCheckoutNavWashWizard';
import { useWashWizardSession } from './WashWizardSessionContext';

export const useInitiateCheckoutResponseWashWizard = () =>
  useInitiateCheckoutResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

export function useValidateAndRedeemResponseWashWizard(): CheckoutHandlers['handleRedeeemCheckoutResponse'] {
  const handleResponse = useValidateAndRedeemResponse({ checkoutNavigator: useRetailWashCheckoutNavWashWizard() });

  return (answer, invoice, ...more) => {
    if (invoice && answer.type === EResponseType.Code) unclaimedPurchases.forget(invoice.id);
    return handleResponse(answer, invoice, ...more);
  };
}

/** The checkout that all screens of the customer app use. */
export function useRetailWashCheckoutWashWizard() {
  const { joinSession } = useWashWizardSession();
  const { cleanUpInvoice } = useDiscardInvoice();
  const handleResponse = useInitiateCheckoutResponseWashWizard();
  const findIssuedWash = useFindIssuedWash();
  const claimBeforeSale = useClaimBeforeSale();
  const isSameSession = useRef<() => boolean>(() => true);

  const checkout = useRetailWashCheckout({
    handleInitiateCheckoutResponse(answer: CheckoutAnswer) {
      if (answer.type !== EResponseType.PaymentRequired) return handleResponse(answer);
      const isWanted = isSameSession.current;
      const giveUp = () => cleanUpInvoice(answer.amountDue?.invoice);
      return claimBeforeSale({
        isWanted,
        // Who has started over, or taken another vehicle, isn't asked to pay for what they wanted before.
        sell: () => (isWanted() ? handleResponse(answer) : giveUp()),
        giveUp,
      });
    },
    findIssuedWash,
    handleRedeeemCheckoutResponse: useValidateAndRedeemResponseWashWizard(),
  });

  return {
    ...checkout,
    async initiateCheckout(request: CheckoutRequest) {
      if (checkout.initiatingCheckout) return checkout.initiateCheckout(request);
      isSameSession.current = joinSession();
      await checkout.initiateCheckout(request);
    },
  };
}

/** Whoever orders again a wash that they have would be asked to pay for another one. */
function useFindIssuedWash() {
  const { incompleteActivity: known, fetchUserActivity } = useUserActivity();
  const { codeNav } = useRetailWashCheckoutNavWashWizard();

  return async () => {
    const wash = await fetchUserActivity();
    if (!wash || wash.external_id__c === known?.external_id__c) return false;
    codeNav(toShownCode(wash));
    return true;
  };
}
