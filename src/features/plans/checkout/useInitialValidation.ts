import { useState } from 'react';
import { useLatestRequest } from '@/core';
import { useReferralCodeValidator } from '@/features/checkout/referral-codes/useReferralCodeValidator';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { InitialCodes, PaymentScreenContextValue } from './PaymentScreenContext';

interface CheckoutCodes extends Pick<PaymentScreenContextValue, 'validatePromoCode'> {
  takesPromoCode: boolean;
  /** Of the deal that has led here, or of the offer that was accepted at the lane. */
  promisedCodes: (string | null | undefined)[];
  currentUsersReferralCode: string | null | undefined;
}

/** Checks the codes that a customer comes to the checkout with. Until that is done the price isn't sure. */
export function useInitialValidation({
  validatePromoCode,
  takesPromoCode,
  promisedCodes,
  currentUsersReferralCode,
}: CheckoutCodes) {
  const signup = usePlanSignup();
  const validateReferralCode = useReferralCodeValidator(currentUsersReferralCode);
  const [isPending, setIsPending] = useState(true);
  const [refusedPromoCode, setRefusedPromoCode] = useState<PaymentScreenContextValue['refusedPromoCode']>();
  const requests = useLatestRequest();

  // Others come with the plan by themselves: nobody misses them.
  const knownCodes = [signup.promoCode?.code, signup.formerPromoCode, ...promisedCodes];

  /** Takes the first code that holds. The one that went with another price may hold for this one too. */
  const findPromoCode = async (initialPromoCode: string | null | undefined) => {
    const codes = [...new Set([signup.formerPromoCode, initialPromoCode])].filter(code => !!code) as string[];
    const answers = [];
    for (const code of codes) {
      const answer = takesPromoCode ? await validatePromoCode(code) : null;
      if (answer?.valid && answer.promoCode) return { found: answer, answers };
      answers.push({ code, reason: answer?.rejectionMessage });
    }
    return { answers };
  };

  const handleInitialValidation = async ({ initialPromoCode, initialReferralCode }: InitialCodes) => {
    const isAwaited = requests.begin();
    const [{ found, answers }, referral] = await Promise.all([
      findPromoCode(initialPromoCode),
      // A code that can't be checked now stays as it is: the server looks at it again at the purchase.
      validateReferralCode(initialReferralCode).catch(() => undefined),
    ]);
    // Whoever has gone back may choose another price, for which the codes would not hold.
    if (!isAwaited()) return;

    if (referral) signup.setReferralCode(referral.referralCode ?? null);
    if (found || answers.length) {
      signup.setPromoCode(found?.promoCode ?? null);
      signup.setPromotionDetails(found?.promotionDetails);
      setRefusedPromoCode(answers.find(({ code }) => knownCodes.includes(code)));
    }
    // The number of a motor club's member counts with the code that it has brought.
    if (signup.formerPromoCode && found?.promoCode?.code !== signup.formerPromoCode)
      signup.setAaaMembershipNumber(null);
    setIsPending(false);
  };

  return { handleInitialValidation, isPending, refusedPromoCode };
}
