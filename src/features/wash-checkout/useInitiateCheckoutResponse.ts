import { EPaymentErrors, EResponseType } from '@/common';
import { useToRef } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CheckoutAnswer } from './CheckoutAnswer';
import type { CheckoutNavigator } from './CheckoutNavigator';
import { getCodeScreenParams } from './getCodeScreenParams';

/** Takes the customer on from the answer to a chosen wash. */
export function useInitiateCheckoutResponse({ checkoutNavigator }: { checkoutNavigator: CheckoutNavigator }) {
  const context = useGetWashContext();
  // The wash is selected in the step that asks for it.
  const selections = useToRef(context);

  return (answer: CheckoutAnswer) => {
    switch (answer.type) {
      case EResponseType.PaymentRequired:
        context.setAmountDue(answer.amountDue ?? null);
        return checkoutNavigator.paymentRequiredNav({ checkoutId: answer.checkoutId });
      case EResponseType.RemoteWashSuccess:
        return checkoutNavigator.remoteWashSuccessNav(answer);
      case EResponseType.Code:
        return checkoutNavigator.codeNav(getCodeScreenParams(answer, selections.current));
      case EResponseType.FleetPaymentFailed:
        return checkoutNavigator.failedFleetPaymentNav(getFleetMessage(answer.errorCode));
      default:
        return checkoutNavigator.noCodesNav();
    }
  };
}

function getFleetMessage(errorCode?: string | null) {
  if (errorCode === EPaymentErrors.FleetPayPerWashNotAllowed) return FLEET_LIMIT_REACHED;
  return errorCode || 'Failed to process payment. Card declined. Please contact support if this issue persists.';
}

const FLEET_LIMIT_REACHED =
  'Your fleet account has reached its wash limit and cannot process additional pay-per-wash transactions. ' +
  'Please contact your fleet administrator or support for assistance.';
