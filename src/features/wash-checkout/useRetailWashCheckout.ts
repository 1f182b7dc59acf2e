import type { Invoice } from '@/common';
import { useModal, useToRef } from '@/core';
import type { PaymentCard } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { CheckoutAnswer } from './CheckoutAnswer';
import type { CheckoutRequest, RedemptionRequest } from './useCheckoutApi';
import { useInitiateCheckout } from './useInitiateCheckout';
import { useValidateAndRedeemCheckout } from './useValidateAndRedeemCheckout';

/** What an app does with the answers to a checkout. */
export interface CheckoutHandlers {
  handleInitiateCheckoutResponse: (answer: CheckoutAnswer) => unknown;
  handleRedeeemCheckoutResponse: (
    answer: CheckoutAnswer,
    invoice: Invoice | null | undefined,
    /** Redeems the same wash at the site where the user is by then. */
    retry: () => unknown,
    terminalPaymentCard?: PaymentCard | null,
  ) => unknown;
}

/** From a chosen wash to its code. Each app has a hook of its own on top of this one. */
export function useRetailWashCheckout({
  handleInitiateCheckoutResponse,
  handleRedeeemCheckoutResponse,
}: CheckoutHandlers) {
  const { mergeWashSelections } = useGetWashContext();
  const { close } = useModal();
  const currentLocation = useToRef(useLocationContext().currentLocation);
  const { initiateCheckout, initiatingCheckout } = useInitiateCheckout();
  const { validateAndRedeemCheckout: redeem, redeemingCheckout } = useValidateAndRedeemCheckout();

  const validateAndRedeemCheckout = (
    request: RedemptionRequest,
    invoice?: Invoice | null,
    terminalPaymentCard?: PaymentCard | null,
  ): Promise<CheckoutAnswer | undefined> =>
    redeem(request, answer => {
      // A loading overlay goes before whatever the answer has to show.
      close();
      const retry = () => {
        const locationExtId = currentLocation.current?.external_id__c ?? '';
        return validateAndRedeemCheckout({ ...request, locationExtId }, invoice, terminalPaymentCard);
      };
      return handleRedeeemCheckoutResponse(answer, invoice, retry, terminalPaymentCard);
    });

  return {
    async initiateCheckout(request: CheckoutRequest) {
      const { washType, storedWashId } = request;
      mergeWashSelections({ washType, storedWashId });
      await initiateCheckout(request, handleInitiateCheckoutResponse);
    },
    initiatingCheckout,
    validateAndRedeemCheckout,
    redeemingCheckout,
  };
}
