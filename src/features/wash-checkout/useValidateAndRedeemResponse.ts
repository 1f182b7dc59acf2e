import { EResponseType } from '@/common';
import { useToRef } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CheckoutNavigator } from './CheckoutNavigator';
import { getCodeScreenParams } from './getCodeScreenParams';
import { showAfterwards } from './showAfterwards';
import { useNoMemberWashesRemainingModal } from './useNoMemberWashesRemainingModal';
import type { CheckoutHandlers } from './useRetailWashCheckout';
import { useWashNotAvailableModal } from './useWashNotAvailableModal';

type RedemptionNavigator = Pick<CheckoutNavigator, 'codeNav' | 'noCodesNav'>;

/** Takes the customer on from the answer to a wash that was paid, now or earlier. */
export function useValidateAndRedeemResponse({
  checkoutNavigator,
}: {
  checkoutNavigator: RedemptionNavigator;
}): CheckoutHandlers['handleRedeeemCheckoutResponse'] {
  const selections = useToRef(useGetWashContext());
  const showWashNotAvailable = useWashNotAvailableModal();
  const showNoMemberWashesRemaining = useNoMemberWashesRemainingModal();

  return (answer, invoice, retry, terminalPaymentCard) => {
    switch (answer.type) {
      case EResponseType.Code:
        return checkoutNavigator.codeNav({
          ...getCodeScreenParams(answer, selections.current),
          userActivityId: answer.userActivity?.external_id__c,
          invoice,
          terminalPaymentCard,
        });
      case EResponseType.NoCodes:
        return checkoutNavigator.noCodesNav(true);
      case EResponseType.WashTypeNotAvailableAtLocation:
        return showAfterwards(() => showWashNotAvailable(retry));
      case EResponseType.MemberWashAlreadyUsedResponse:
        return showAfterwards(showNoMemberWashesRemaining);
      default:
        throw new Error('Unexpected response type');
    }
  };
}
