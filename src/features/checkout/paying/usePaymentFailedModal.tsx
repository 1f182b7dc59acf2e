import { ELottieAnimations } from '@/common';
import { useAnimationContext, useModal } from '@/core';
import { PaymentFailedModalContent } from './PaymentFailedModalContent';

/** As the payment provider names the reason. */
export interface CardRefusal {
  code?: string | null;
  declineCode?: string | null;
}

/** Gives the modal that says why a card was refused. It can only be closed. */
export function usePaymentFailedModal(confirmText = 'close') {
  const { confirm } = useModal();
  const { loading, animationsKeyed } = useAnimationContext();
  const animationSource = animationsKeyed[ELottieAnimations.PaymentFailed]?.sourceJson;

  return (refusal: CardRefusal = {}) =>
    confirm({
      content: <PaymentFailedModalContent {...refusal} loading={loading} animationSource={animationSource} />,
      message: '',
      confirmText,
      showCancel: false,
      onConfirm() {},
    });
}
