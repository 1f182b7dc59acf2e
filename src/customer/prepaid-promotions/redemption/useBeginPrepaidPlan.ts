import { EConfigurableText, ELottieAnimations, toDisplayDate } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { usePlanPaymentSetupCustomerApp } from '@/customer/plans/usePlanPaymentSetupCustomerApp';
import { openWashTab } from '@/customer/routes/openWashTab';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import { goOn } from '@/features/checkout/paying/goOn';
import { usePendingTerms } from '@/features/plans/completion/usePendingTerms';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { useProcessPlanSignupPaymentGlobal } from '@/features/plans/sign-up/useProcessPlanSignupPaymentGlobal';
import { useAction } from '@/ui';

interface PrepaidPlan {
  prepaidPlanId: number;
  planName: string;
  durationText: string;
}

/** Makes a membership of a plan that has been paid. */
export function useBeginPrepaidPlan({ prepaidPlanId, planName, durationText }: PrepaidPlan) {
  const { selectedPrice } = usePlanSignup();
  const { acceptIfPending } = usePendingTerms();
  const { lottieAnimation } = useModal();
  const text = useConfigurableText();
  const { processPayment } = useProcessPlanSignupPaymentGlobal({
    ...usePlanPaymentSetupCustomerApp(),
    // A prepaid plan begins a membership, and changes none.
    existingSubscription: undefined,
    handleActionComplete: openWash,
  });

  const showSuccess = () => {
    const message = text(EConfigurableText.PrepaidPlanActivationSuccessBody, SUCCESS_BODY, 'mayBeEmpty');
    lottieAnimation({
      animation: ELottieAnimations.Success,
      loop: false,
      animationHeight: 250,
      headline: text(EConfigurableText.PrepaidPlanActivationSuccessHeader, 'Success!', message && 'mayBeEmpty'),
      message: message
        .replace('[Plan]', () => planName)
        .replace('[StartDate]', toDisplayDate(new Date()))
        .replace('[Term]', durationText),
      isRichText: true,
      onClose: openWash,
    });
  };

  const begin = useAction(async (signature?: string) => {
    if (!selectedPrice) return;
    const [payment] = await Promise.all([
      processPayment({ priceId: selectedPrice.id, prepaidPlanId }),
      // Whatever becomes of the signature, the plan has begun.
      signature && goOn(() => acceptIfPending(signature)),
    ]);
    if (payment?.status === EResponseStatus.Paid) showSuccess();
  });

  return { beginPlan: (signature?: string) => begin.run(signature), isBeginning: begin.isBusy };
}

const openWash = () => openWashTab('Initial', { autoSelectWashService: true });

const SUCCESS_BODY =
  '<p>You have successfully signed up for <strong>[Plan]</strong>!</p><p>Plan Start Date: <strong>[StartDate]</strong></p><p>Plan Duration: <strong>[Term]</strong></p>';
