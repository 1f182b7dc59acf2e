import { toDollars } from '@/common';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import { EkErrorModal, ZudButtonWide } from '@/ui';

type GiftCardEmailNotSentModalProps = {
  visible: boolean;
  giftCard: GiftCardRecord;
  onDismiss: () => void;
  onClickAdjustEmail: () => void;
};

/** A digital card was made, but its recipient doesn't know of it. */
export function GiftCardEmailNotSentModal({
  visible,
  giftCard,
  onDismiss,
  onClickAdjustEmail,
}: GiftCardEmailNotSentModalProps) {
  return (
    <EkErrorModal
      visible={visible}
      onDismiss={onDismiss}
      message={`A gift card for ${toDollars(giftCard.value_in_cents)} was successfully created, but the email to \n${giftCard.recipient_email} failed.`}
    >
      <ZudButtonWide
        buttonType="filled"
        colorType="error"
        size="sm"
        label="Adjust email and send here"
        onPress={onClickAdjustEmail}
      />
    </EkErrorModal>
  );
}
