import { useUserContext } from '@/customer/user/UserContext';
import { GiftCardReviewPaymentScreenGlobal } from '@/features/gift-cards/review/GiftCardReviewPaymentScreenGlobal';
import { canResend, canSeeRecipient } from './resendOptions';

export function GiftCardReviewPaymentScreenCustomerApp() {
  const userId = useUserContext().currentMobileUser?.external_id__c;
  return (
    <GiftCardReviewPaymentScreenGlobal
      currentUserExternalId={userId}
      resendEmailConfig={{
        getShowEmailInputField: card => canSeeRecipient(card, userId),
        getShowResendEmailButton: card => canResend(card, userId),
      }}
    />
  );
}
