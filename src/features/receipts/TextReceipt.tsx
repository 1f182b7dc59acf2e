import type { ReactElement } from 'react';
import type { Invoice } from '@/common';
import { formatToPhone } from '@/core';
import { EkFormValidation, ZudButtonWide, ZudContainer, ZudFormTextInput, ZudWideFormSubmitButton } from '@/ui';
import type { EReceiptType } from './EReceiptType';
import { type PhoneForm, useTextReceipt } from './useTextReceipt';

export interface TextReceiptProps {
  invoice?: Invoice | null;
  /** In place of the invoice's own page. */
  receiptUrl?: string | null;
  /** What was sold, which decides the words of the message. */
  receiptType: EReceiptType;
  /** Whether the customer is a guest, where the app's own mode doesn't tell. */
  isGuestMode?: boolean;
  defaultPhoneNumber?: string | null;
  /** Hears of each number that a receipt is sent to. */
  setPhoneNumber?: (phoneNumber: string) => void;
  submitLabel?: string;
  skipButtonConfig?: { label?: string; onPress: () => void };
  /** For staff with a receipt printer. */
  printButton?: ReactElement;
  onReceiptSent?: () => unknown;
}

/** Asks for a phone number and texts the receipt to it. It stands in a form. */
export function TextReceipt({
  invoice,
  receiptUrl,
  receiptType,
  isGuestMode,
  defaultPhoneNumber,
  setPhoneNumber,
  submitLabel = 'Text Receipt',
  skipButtonConfig,
  printButton,
  onReceiptSent,
}: TextReceiptProps) {
  const { receiptSending, onTextReceiptPress } = useTextReceipt(
    receiptUrl ?? invoice?.hosted_invoice_url,
    receiptType,
    onReceiptSent,
    isGuestMode,
  );

  const send = (form: PhoneForm) => {
    setPhoneNumber?.(form.phone_number);
    return onTextReceiptPress(form);
  };

  return (
    <ZudContainer gap={4}>
      <ZudFormTextInput
        name={'phone_number' satisfies keyof PhoneForm}
        label="Phone Number"
        iconLeft={{ name: 'phone' }}
        keyboardType="phone-pad"
        autoComplete="tel"
        formatValue={formatToPhone}
        defaultValue={formatToPhone(defaultPhoneNumber)}
        rules={{ required: 'Required', pattern: EkFormValidation.PHONE_PATTERN }}
        disabled={receiptSending}
      />
      <ZudWideFormSubmitButton
        label={submitLabel}
        submitFormAction={send}
        checkIsDirty={false}
        loading={receiptSending}
        disabled={receiptSending}
      />
      <ZudContainer flexDirection="row" gap={4}>
        {skipButtonConfig && (
          <ZudContainer flex={1}>
            <ZudButtonWide
              buttonType="outlined"
              colorType="primary"
              size="md"
              label={skipButtonConfig.label ?? 'Cancel'}
              onPress={skipButtonConfig.onPress}
              disabled={receiptSending}
            />
          </ZudContainer>
        )}
        {printButton && <ZudContainer flex={1}>{printButton}</ZudContainer>}
      </ZudContainer>
    </ZudContainer>
  );
}
