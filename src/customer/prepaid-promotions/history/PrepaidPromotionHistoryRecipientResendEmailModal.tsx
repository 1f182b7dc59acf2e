import { useState } from 'react';
import { EPrepaidPromotionType } from '@/common';
import { useModal } from '@/core';
import { EkFormValidation, useOneAtATime, ZudFormTextInput, ZudModal } from '@/ui';
import type { PrepaidPurchaseRecipientItem } from './usePurchaseHistory';
import { useResendPromotionEmail } from './useResendPromotionEmail';

interface ResendEmailModalProps {
  visible: boolean;
  onClose: () => void;
  recipient: PrepaidPurchaseRecipientItem;
  setRecipientEmail: (email: string) => void;
}

/** Sends somebody the e-mail with their part again, perhaps to a better address. */
export function PrepaidPromotionHistoryRecipientResendEmailModal({
  visible,
  onClose,
  recipient,
  setRecipientEmail,
}: ResendEmailModalProps) {
  const { resendPlanPromotionEmail, resendWashPromotionEmail } = useResendPromotionEmail();
  const { actionComplete, close } = useModal();
  const { isBusy, run } = useOneAtATime();
  // Whoever sends it once more, also after a failure, doesn't mean the address that was wrong.
  const [latestEmail, setLatestEmail] = useState(recipient.email);

  const resend = async (email: string) => {
    setLatestEmail(email);
    const send =
      recipient.promotionType === EPrepaidPromotionType.Plan ? resendPlanPromotionEmail : resendWashPromotionEmail;
    const isSent = await send({
      recipientDetailId: recipient.id,
      newRecipient: { email, ...splitName(recipient.name) },
    });
    onClose();
    if (!isSent) return;
    setRecipientEmail(email);
    actionComplete({ successTextTitle: 'Email sent.', successTextButton: 'Close', successAction: close });
  };

  return (
    <ZudModal
      visible={visible}
      width="large"
      padding={4}
      onDismiss={onClose}
      header={{ titleText: 'Resend Email', onClose }}
      actionsConfig={{
        actions: [
          {
            label: 'Resend',
            mode: 'principal-action',
            loading: isBusy,
            submitButtonConfig: {
              checkIsDirty: false,
              disabled: isBusy,
              submitFormAction: ({ email }: { email: string }) => run(() => resend(email.trim())),
            },
          },
        ],
      }}
    >
      <ZudFormTextInput
        name="email"
        label="Email"
        defaultValue={latestEmail}
        keyboardType="email-address"
        autoCapitalize="none"
        rules={{ required: true, pattern: EkFormValidation.EMAIL_PATTERN }}
      />
    </ZudModal>
  );
}

/** All words but the last are the first name. */
function splitName(name: string) {
  const words = name.split(' ');
  const lastName = words.pop() ?? '';
  return { firstName: words.join(' '), lastName };
}
