import { useRef } from 'react';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EResponseType } from '@/common';
import { useDiscardInvoice } from '@/features/checkout/invoices/useDiscardInvoice';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useInitiateCheckoutResponse } from '@/features/wash-checkout/useInitiateCheckoutResponse';
import { useRetailWashCheckout } from '@/features/wash-checkout/useRetailWashCheckout';
import { useValidateAndRedeemResponse } from '@/features/wash-checkout/useValidateAndRedeemResponse';
import { useFindIssuedWash } from './useFindIssuedWash';
import { useRetailWashCheckoutNavAttendant } from './useRetailWashCheckoutNavAttendant';

/**
 * The checkout that all screens use on which staff sell or redeem a wash. `onHandedOver` hears of each code that whoever
 * has paid really gets.
 */
export function useRetailWashCheckoutAttendant(onHandedOver?: () => unknown) {
  const checkoutNavigator = useRetailWashCheckoutNavAttendant();
  const handleResponse = useInitiateCheckoutResponse({ checkoutNavigator });
  const handleRedemption = useValidateAndRedeemResponse({ checkoutNavigator });
  const findIssuedWash = useFindIssuedWash();
  const { cleanUpInvoice } = useDiscardInvoice();
  const remember = useStillServed();
  const isStillServed = useRef(remember());

  const checkout = useRetailWashCheckout({
    handleInitiateCheckoutResponse(answer) {
      if (isStillServed.current()) return handleResponse(answer);
      // Nobody is there any more to pay the invoice.
      return answer.type === EResponseType.PaymentRequired && cleanUpInvoice(answer.amountDue?.invoice);
    },
    async findIssuedWash(order) {
      const answer = isStillServed.current() ? await findIssuedWash(order) : undefined;
      if (answer && isStillServed.current()) handleResponse(answer);
      return !!answer;
    },
    handleRedeeemCheckoutResponse(answer, ...more) {
      if (!isStillServed.current()) return;
      if (answer.type === EResponseType.Code) onHandedOver?.();
      return handleRedemption(answer, ...more);
    },
  });

  return {
    ...checkout,
    async initiateCheckout(request: CheckoutRequest) {
      if (!checkout.initiatingCheckout) isStillServed.current = remember();
      await checkout.initiateCheckout(request);
    },
    validateAndRedeemCheckout(...redemption: Parameters<typeof checkout.validateAndRedeemCheckout>) {
      isStillServed.current = remember();
      return checkout.validateAndRedeemCheckout(...redemption);
    },
  };
}
