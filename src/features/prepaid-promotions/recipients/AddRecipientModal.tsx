import { useState } from 'react';
import { EPrepaidPromotionType } from '@/common';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import { EkFormValidation, ZudFormCounter, ZudFormDatePicker, ZudFormTextInput, ZudModal } from '@/ui';
import { isSameEmail } from './isSameEmail';

interface AddRecipientModalProps {
  visible: boolean;
  onDismiss: () => void;
  addRecipient: (recipient: PrepaidPromotionRecipient) => void;
  /** Whoever buys for themselves has no need of an e-mail on a certain day. */
  currentUserEmail?: string | null;
  /** What is left to give out. */
  maxQuantity?: number;
  enableSendDateSelection?: boolean;
  promotionType?: EPrepaidPromotionType;
}

type RecipientForm = Omit<PrepaidPromotionRecipient, 'quantity' | 'message'> & {
  /** Missing where one is left. */
  quantity?: number;
  message?: string | null;
};

export function AddRecipientModal({
  visible,
  onDismiss,
  addRecipient,
  currentUserEmail,
  maxQuantity = 1,
  enableSendDateSelection = false,
  promotionType = EPrepaidPromotionType.Plan,
}: AddRecipientModalProps) {
  const [now] = useState(() => new Date());

  const submit = ({ quantity, message, sendDate, ...person }: RecipientForm) => {
    const isUser = isSameEmail(person.email, currentUserEmail);
    addRecipient({
      ...person,
      email: person.email.trim(),
      quantity: quantity ?? 1,
      message: message ?? '',
      sendDate: isUser ? undefined : sendDate,
    });
    onDismiss();
  };

  return (
    <ZudModal
      visible={visible}
      onDismiss={onDismiss}
      width="large"
      padding={4}
      header={{ titleText: 'Add Recipient', onClose: onDismiss }}
      actionsConfig={{
        actions: [
          { label: 'Add Recipient', mode: 'principal-action', submitButtonConfig: { submitFormAction: submit } },
        ],
      }}
    >
      <ZudFormTextInput
        name="firstName"
        label="First Name"
        placeholder="Recipient First Name"
        autoCapitalize="words"
        rules={{ required: true }}
      />
      <ZudFormTextInput
        name="lastName"
        label="Last Name"
        placeholder="Recipient Last Name"
        autoCapitalize="words"
        rules={{ required: true }}
      />
      <ZudFormTextInput
        name="email"
        label="Email"
        placeholder="Recipient Email"
        keyboardType="email-address"
        autoCapitalize="none"
        rules={{ required: true, pattern: EkFormValidation.EMAIL_PATTERN }}
      />
      {enableSendDateSelection && (
        <ZudFormDatePicker
          name="sendDate"
          label="Send Date"
          defaultValue={now}
          minimumDate={now}
          rules={{ required: true }}
        />
      )}
      {maxQuantity > 1 && (
        <ZudFormCounter
          name="quantity"
          label={promotionType === EPrepaidPromotionType.Wash ? 'Number of Washes' : 'Number of Plans'}
          helperText={`Maximum available: ${maxQuantity}`}
          defaultValue={1}
          minQuantity={1}
          maxQuantity={maxQuantity}
          rules={{ required: true, min: 1, max: maxQuantity }}
        />
      )}
      <ZudFormTextInput name="message" label="Message" placeholder="Optional Recipient Message" numberOfLines={5} />
    </ZudModal>
  );
}
