import { type EConfigurableText, formatCurrency } from '@/common';
import { useConfigurableText } from '@/core';
import { SuccessModal } from './SuccessModal';

type GiftCardSendSuccessModalProps = {
  visible: boolean;
  /** In dollars. */
  giftCardAmount: number;
  recipientName: string;
  headerKey: EConfigurableText;
  bodyKey: EConfigurableText;
  onClose: () => void;
  onSendReceipt: () => void;
};

/** Ends the sale of a gift card. */
export function GiftCardSendSuccessModal({
  visible,
  giftCardAmount,
  recipientName,
  headerKey,
  bodyKey,
  onClose,
  onSendReceipt,
}: GiftCardSendSuccessModalProps) {
  const text = useConfigurableText();
  return (
    <SuccessModal
      visible={visible}
      onClose={onClose}
      bodyHeaderText={text(headerKey, 'Thank you!', 'mayBeEmpty')}
      bodyText={fillInSuccessText(text(bodyKey), giftCardAmount, recipientName)}
      actions={[
        { label: 'Close', mode: 'principal-action', onPress: onClose },
        { label: 'Send Receipt', mode: 'secondary-action-outlined', onPress: onSendReceipt },
      ]}
    />
  );
}

/** The amount is in dollars. */
export function fillInSuccessText(text: string, giftCardAmount: number, recipientName = 'the recipient') {
  return (
    text
      // Functions, so that a "$" stays one.
      .replace('[GiftCardAmount]', () => formatCurrency(giftCardAmount))
      .replace('[RecipientName]', () => recipientName)
  );
}
