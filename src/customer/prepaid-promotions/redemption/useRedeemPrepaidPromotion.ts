import { EEndpointType, ELottieAnimations } from '@/common';
import { useApi, useModal } from '@/core';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';

export interface RedemptionForm {
  code: string;
}

/** Loads what belongs to a code into the customer's account, and shows how it went. It never fails. */
export function useRedeemPrepaidPromotion() {
  const { post } = useApi(EEndpointType.User, 'prepaid-redemption');
  const { getWashWalletBalance } = useWashWalletContext();
  const { lottieAnimation } = useModal();

  const showFailure = (message?: string | null) =>
    lottieAnimation({ animation: ELottieAnimations.Failed, loop: false, message: message || UNKNOWN_CODE });

  const showAnswer = ({ success, message, product, washType }: RedemptionAnswer) => {
    if (!success) return showFailure(message);
    getWashWalletBalance();
    const name = product ? product.name : `${washType?.display_name || washType?.name} wash`;
    lottieAnimation({
      animation: ELottieAnimations.PaymentSuccessful,
      loop: false,
      message: `${name} successfully redeemed`,
    });
  };

  return {
    redeemPrepaidPromotion: ({ code }: RedemptionForm, form: { reset: () => void }) =>
      post<RedemptionAnswer>('redeem', { code }).then(
        answer => {
          showAnswer(answer);
          form.reset();
        },
        // It may be the connection: the code stays, for another attempt.
        () => showFailure(),
      ),
  };
}

interface RedemptionAnswer {
  success: boolean;
  /** Why not. */
  message?: string | null;
  /** Of a plan's code. */
  product?: { name: string } | null;
  washType?: { display_name?: string | null; name: string } | null;
}

const UNKNOWN_CODE = 'We did not recognize the code that you entered. Please try another code.';
