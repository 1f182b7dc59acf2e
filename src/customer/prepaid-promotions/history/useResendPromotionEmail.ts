import { EEndpointType, ELottieAnimations } from '@/common';
import { getUnsentMessage, useApi, useModal } from '@/core';

interface ResendRequest {
  recipientDetailId: number;
  newRecipient: { email: string; firstName: string; lastName: string };
}

/** Each tells whether the e-mail is on its way, and shows if it isn't. */
export function useResendPromotionEmail() {
  const { post: postForPlan } = useApi(EEndpointType.User, 'prepaid-plan-redemption');
  const { post: postForWashes } = useApi(EEndpointType.User, 'prepaid-wash-promotions');
  const { lottieAnimation } = useModal();

  const watch = (answer: Promise<unknown>) =>
    answer.then(
      () => true,
      error => {
        lottieAnimation({
          animation: ELottieAnimations.Failed,
          loop: false,
          message: getUnsentMessage(error, 'Error encountered while resending the email. Please try again.'),
        });
        return false;
      },
    );

  return {
    resendPlanPromotionEmail: (request: ResendRequest) => watch(postForPlan('resend', request)),
    resendWashPromotionEmail: (request: ResendRequest) => watch(postForWashes('resend', request)),
  };
}
