import { useUserImpersonation } from '@/core';
import { GiftCardReviewPaymentScreenGlobal } from '@/features/gift-cards/review/GiftCardReviewPaymentScreenGlobal';

/** For staff, who may always send a card to another address. */
export function GiftCardReviewPaymentScreenAttendantApp() {
  const { impersonatingUserId } = useUserImpersonation();
  return (
    <GiftCardReviewPaymentScreenGlobal
      currentUserExternalId={impersonatingUserId}
      isAttendantMode
      resendEmailConfig={RESEND_ALWAYS}
    />
  );
}

const RESEND_ALWAYS = { getShowEmailInputField: () => true, getShowResendEmailButton: () => true };
