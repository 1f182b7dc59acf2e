import { useRef } from 'react';
import { EEndpointType, ELottieAnimations } from '@/common';
import { useApi, useModal } from '@/core';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { isUnredeemedPlan, type UnredeemedPromotion, useGetUnredeemedPromotiuons } from './useGetUnredeemedPromotiuons';

export interface RedemptionForm {
  code: string;
}

/** Loads what belongs to a code into the customer's account, and shows how it went. It never fails. */
export function useRedeemPrepaidPromotion() {
  const { post } = useApi(EEndpointType.User, 'prepaid-redemption');
  const { getWashWalletBalance } = useWashWalletContext();
  const { findArrivedPromotion, retryUnredeemedPromotions } = useGetUnredeemedPromotiuons();
  const { lottieAnimation } = useModal();
  // The server refuses it at the next attempt if it was redeemed, and only the answer lost.
  const uncertainCode = useRef<string>(undefined);

  const showFailure = (message?: string | null) =>
    lottieAnimation({ animation: ELottieAnimations.Failed, loop: false, message: message || UNKNOWN_CODE });

  const showSuccess = (name: string) => {
    getWashWalletBalance();
    lottieAnimation({
      animation: ELottieAnimations.PaymentSuccessful,
      loop: false,
      message: `${name} successfully redeemed`,
    });
  };

  /** Tells whether the code has brought something all the same. */
  const showArrived = async () => {
    // A failure is reported by the request.
    const arrived = await findArrivedPromotion().catch(() => undefined);
    if (arrived) showSuccess(getName(arrived));
    return !!arrived;
  };

  const showAnswer = async (code: string, { success, message, product, washType }: RedemptionAnswer) => {
    if (success) {
      showSuccess(product ? product.name : `${washType?.display_name || washType?.name} wash`);
      retryUnredeemedPromotions({ setLoading: false });
    } else if (uncertainCode.current !== code || !(await showArrived())) {
      showFailure(message);
    }
  };

  return {
    redeemPrepaidPromotion: ({ code }: RedemptionForm, form: { reset: () => void }) =>
      post<RedemptionAnswer>('redeem', { code }).then(
        async answer => {
          await showAnswer(code, answer);
          form.reset();
        },
        async () => {
          uncertainCode.current = code;
          if (await showArrived()) form.reset();
          // It may be the connection: the code stays, for another attempt.
          else showFailure();
        },
      ),
  };
}

const getName = (item: UnredeemedPromotion) =>
  isUnredeemedPlan(item) ? item.data.planName : `${item.data.washTypeName} wash`;

interface RedemptionAnswer {
  success: boolean;
  /** Why not. */
  message?: string | null;
  /** Of a plan's code. */
  product?: { name: string } | null;
  washType?: { display_name?: string | null; name: string } | null;
}

const UNKNOWN_CODE = 'We did not recognize the code that you entered. Please try another code.';
