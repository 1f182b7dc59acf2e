import { useStoredCashDrawer } from '@/attendant/counter/drawers/useStoredCashDrawer';
import { useUserImpersonation } from '@/core';
import { GiftCardReviewPaymentScreenGlobal } from '@/features/gift-cards/review/GiftCardReviewPaymentScreenGlobal';

/** For staff, who may always send a card to another address. */
export function GiftCardReviewPaymentScreenAttendantApp() {
  const { impersonatingUserId } = useUserImpersonation();
  const { storedCashDrawerId } = useStoredCashDrawer();
  return (
    <GiftCardReviewPaymentScreenGlobal
      currentUserExternalId={impersonatingUserId}
      isAttendantMode
      resendEmailConfig={RESEND_ALWAYS}
      storedCashDrawerId={storedCashDrawerId}
    />
  );
}

const RESEND_ALWAYS = { getShowEmailInputField: () => true, getShowResendEmailButton: () => true };
