import { normalizePhoneNumber } from '@/common';
import { useModal } from '@/core';
import type { EReceiptType } from './EReceiptType';
import { useSendReceipt } from './useSendReceipt';

/** Texts the link to a receipt to the number that the form around it holds. */
export function useTextReceipt(
  receiptUrl: string | null | undefined,
  receiptType: EReceiptType,
  onReceiptSent?: () => unknown,
  isGuestMode?: boolean,
) {
  const { showError } = useModal();
  const { receiptSending, sendReceipt } = useSendReceipt(receiptType, isGuestMode);

  return {
    receiptSending,

    async onTextReceiptPress({ phone_number }: PhoneForm) {
      const digits = normalizePhoneNumber(phone_number);
      if (!receiptUrl || !digits) return showError('No receipt or phone number provided.');
      if (await sendReceipt(digits, receiptUrl)) onReceiptSent?.();
    },
  };
}

export interface PhoneForm {
  phone_number: string;
}
