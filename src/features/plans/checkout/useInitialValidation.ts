import { useState } from 'react';
import { useLatestRequest } from '@/core';
import { useReferralCodeValidator } from '@/features/checkout/referral-codes/useReferralCodeValidator';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { InitialCodes, PaymentScreenContextValue } from './PaymentScreenContext';

interface CheckoutCodes extends Pick<PaymentScreenContextValue, 'validatePromoCode'> {
  takesPromoCode: boolean;
  currentUsersReferralCode: string | null | undefined;
}

/** Checks the codes that a customer comes to the checkout with. Until that is done the price isn't sure. */
export function useInitialValidation({ validatePromoCode, takesPromoCode, currentUsersReferralCode }: CheckoutCodes) {
  const { setPromoCode, setPromotionDetails, setReferralCode } = usePlanSignup();
  const validateReferralCode = useReferralCodeValidator(currentUsersReferralCode);
  const [isPending, setIsPending] = useState(true);
  const requests = useLatestRequest();

  const validateInitialPromoCode = async (code: string | null | undefined) => {
    if (!takesPromoCode) return { valid: false };
    return code ? validatePromoCode(code) : undefined;
  };

  const handleInitialValidation = async ({ initialPromoCode, initialReferralCode }: InitialCodes) => {
    const isAwaited = requests.begin();
    const [promotion, referral] = await Promise.all([
      validateInitialPromoCode(initialPromoCode),
      // One that can't be checked now stays as it is: the server looks at it again at the purchase.
      validateReferralCode(initialReferralCode).catch(() => undefined),
    ]);
    // Whoever has gone back may choose another price, for which the codes would not hold.
    if (!isAwaited()) return;

    if (referral) setReferralCode(referral.referralCode ?? null);
    if (promotion) {
      setPromoCode((promotion.valid && promotion.promoCode) || null);
      setPromotionDetails(promotion.valid ? promotion.promotionDetails : null);
    }
    setIsPending(false);
  };

  return { handleInitialValidation, isPending };
}
