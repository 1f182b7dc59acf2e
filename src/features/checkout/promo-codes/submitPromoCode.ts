import type { StripePromotionCode } from '@/common';
import { ErrorUtility } from '@/core';
import type { PromoCodeValidationResult } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import { EPromotionCodeModalView } from './EPromotionCodeModalView';

export type PromoCodeSubmission = {
  validatePromoCode: (code: string) => Promise<PromoCodeValidationResult | null | undefined>;
  /** Ends when the code is applied, and fails when it isn't. */
  applyPromoCode: (promoCode: StripePromotionCode) => unknown;
  onClose: () => void;
  setView: (view: EPromotionCodeModalView) => void;
  setPromoCodeValidationError: (message: string) => void;
  setSubmitting: (submitting: boolean) => void;
  /** Tells of a failure that has no words of its own. */
  setUnknownFailure: () => void;
};

/** Has a code checked and applied, after which the modal closes. A code that was refused leaves it open, with the reason. */
export async function submitPromoCode(code: string, submission: PromoCodeSubmission) {
  submission.setSubmitting(true);
  try {
    const result = await submission.validatePromoCode(code.trim());
    if (result?.rejectionMessage) {
      submission.setPromoCodeValidationError(result.rejectionMessage);
      submission.setView(EPromotionCodeModalView.ValidationError);
    } else if (result?.promoCode) {
      await submission.applyPromoCode(result.promoCode);
      submission.onClose();
    } else {
      submission.setUnknownFailure();
    }
  } catch (error) {
    ErrorUtility.captureError(error);
    submission.setUnknownFailure();
  }
  submission.setSubmitting(false);
}
