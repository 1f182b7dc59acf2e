import { use } from 'react';
import { EEndpointType, ELottieAnimations } from '@/common';
import { ApiContext, askUntilDone, ConnectionError, useApi, useModal } from '@/core';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { getPromotionKey, type SentCode, sentCodes } from './sentCodes';
import { isUnredeemedPlan, type UnredeemedPromotion, useGetUnredeemedPromotiuons } from './useGetUnredeemedPromotiuons';

export interface RedemptionForm {
  code: string;
}

/** Loads what belongs to a code into the customer's account, and shows how it went. It never fails. */
export function useRedeemPrepaidPromotion() {
  const { post } = useApi(EEndpointType.User, 'prepaid-redemption');
  const { getWashWalletBalance } = useWashWalletContext();
  const { unredeemedPromotions, loadUnredeemedPromotions } = useGetUnredeemedPromotiuons();
  const { lottieAnimation } = useModal();
  const { userKey } = use(ApiContext);

  const showFailure = (message?: string | null) =>
    lottieAnimation({ animation: ELottieAnimations.Failed, loop: false, message: message || UNKNOWN_CODE });

  const showSuccess = (name: string, sentId: string) => {
    getWashWalletBalance();
    lottieAnimation({
      animation: ELottieAnimations.PaymentSuccessful,
      loop: false,
      message: `${name} successfully redeemed`,
      // Whoever closes the app before they have read it may enter the code again.
      onClose: () => sentCodes.forget(sentId),
    });
  };

  /** Tells whether a code has brought something whose answer was lost. */
  const showArrived = async ({ id, known }: SentCode) => {
    const arrived = known && (await loadUnredeemedPromotions()).find(item => !known.includes(getPromotionKey(item)));
    if (arrived) showSuccess(getName(arrived), id);
    return !!arrived;
  };

  /** What one code has brought isn't what another one brings, whose answer was lost before. */
  const noteArrival = async ({ id, known }: SentCode) => {
    const present = (await loadUnredeemedPromotions()).map(getPromotionKey);
    const arrived = known ? present.filter(key => !known.includes(key)) : [];
    for (const other of await sentCodes.list()) {
      if (other.id !== id && other.known) await sentCodes.note(other.id, { known: [...other.known, ...arrived] });
    }
  };

  const showAnswer = async (answer: RedemptionAnswer, sent: SentCode) => {
    const { success, message, product, washType } = answer;
    if (success) {
      showSuccess(product ? product.name : `${washType?.display_name || washType?.name} wash`, sent.id);
      // The request reports a failure.
      await noteArrival(sent).catch(() => {});
    } else {
      showFailure(message);
      await sentCodes.forget(sent.id);
    }
  };

  const redeem = async (code: string) => {
    const id = [userKey, code].join();
    const earlier = (await sentCodes.list()).find(sent => sent.id === id);
    // The request reports a failure.
    const present = unredeemedPromotions ?? (await loadUnredeemedPromotions().catch(() => undefined));
    const sent = earlier ?? { id, known: present?.map(getPromotionKey) };
    await sentCodes.keep(sent);

    const answer = await post<RedemptionAnswer>('redeem', { code }).catch(async error => {
      // Without an answer the code may have served all the same, or be about to.
      if (!(error instanceof ConnectionError)) await sentCodes.forget(id);
      else if (await askUntilDone(() => showArrived(sent)).catch(() => false)) return undefined;
      throw error;
    });
    const isRefusedAgain = earlier && answer && !answer.success;
    if (answer && !(isRefusedAgain && (await showArrived(sent)))) await showAnswer(answer, sent);
  };

  return {
    // Where it fails it may be the connection: the code stays, for another attempt. The request has reported it.
    redeemPrepaidPromotion: ({ code }: RedemptionForm, form: { reset: () => void }) =>
      redeem(code.trim()).then(form.reset, error =>
        showFailure(error instanceof ConnectionError ? error.message : undefined),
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
