import { ErrorUtility, useModal, useUserImpersonation } from '@/core';
import { EResponseStatus } from '@/features/accounts/EResponseStatus';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { PlanPaymentSetup } from '@/features/plans/sign-up/ProcessPayment';
import { useProcessPlanSignupPaymentGlobal } from '@/features/plans/sign-up/useProcessPlanSignupPaymentGlobal';
import { usePendingTerms } from './usePendingTerms';

export interface PlanSignupSetup extends Omit<PlanPaymentSetup, 'handleActionComplete' | 'handleActionCancel'> {
  /** The plan of the operator's earlier system that this one replaces, or none. That of the sign-up unless given. */
  posPlanId?: PosPlanId | null;
  handleOnCompleteNav: () => unknown;
  /** Where staff go instead, to give the vehicle its tag. */
  goToRfidScreen?: () => unknown;
  /** Leaves the sign-up, where that is offered. */
  onSkip?: () => void;
}

/** Joins the plan or changes to it, with all that was chosen on the way. Nobody pays who hasn't accepted the terms. */
export function useCompletePlanSignup({
  handleOnCompleteNav,
  goToRfidScreen,
  onSkip,
  posPlanId,
  ...setup
}: PlanSignupSetup) {
  const { referralCode, promoCode, aaaMembershipNumber, posPlanId: posPlanIdOfSignup } = usePlanSignup();
  const { impersonatingUserId, setShowImpersonateBar } = useUserImpersonation();
  const { showError } = useModal();
  const { acceptIfPending } = usePendingTerms();

  const goOn = () => {
    setShowImpersonateBar(!!impersonatingUserId);
    return (goToRfidScreen ?? handleOnCompleteNav)();
  };
  const { processPayment } = useProcessPlanSignupPaymentGlobal({
    ...setup,
    handleActionComplete: goOn,
    handleActionCancel: onSkip,
  });

  const acceptTerms = (signature?: string) =>
    acceptIfPending(signature).then(
      () => true,
      error => {
        ErrorUtility.captureError(error);
        showError();
        return false;
      },
    );

  return async (priceId: number, paymentMethodId?: string, signature?: string, acceptedWarning = false) => {
    if (!(await acceptTerms(signature))) return false;

    const purchase = {
      priceId,
      paymentMethodId,
      promoCode,
      referralCode: referralCode ?? undefined,
      aaaMembershipNumber: aaaMembershipNumber ?? undefined,
      posPlanId: (posPlanId === undefined ? posPlanIdOfSignup : posPlanId) ?? undefined,
    };
    const outcome = await processPayment(purchase, { showSuccessModal: true, skipPromoWarning: acceptedWarning });
    return outcome?.status === EResponseStatus.Paid && !!outcome.subscription;
  };
}
