import { useState } from 'react';
import { EConfigurableText } from '@/common';
import {
  getUnsentMessage,
  useBrandingContext,
  useConfigurableText,
  useImpersonationModeHelpers,
  useModal,
  useTwilioApi,
} from '@/core';
import { EReceiptType } from './EReceiptType';

/** Texts customers the link to their receipt. Whether they are guests is told by the app's own mode, unless given. */
export function useSendReceipt(type: EReceiptType, isGuest?: boolean) {
  const { post } = useTwilioApi();
  const { showError } = useModal();
  const { info } = useBrandingContext();
  const { isGuestMode } = useImpersonationModeHelpers();
  const text = useConfigurableText();
  const [receiptSending, setReceiptSending] = useState<boolean>();

  const writeMessage = (receiptUrl: string) => {
    const business = info?.name || 'ZUD';
    const template = getTemplate(type, isGuest ?? isGuestMode);
    return (
      (template && fill(text(template), business, receiptUrl)) ||
      `Thank you for visiting ${business}. Here is a receipt for your purchase: ${receiptUrl}`
    );
  };

  return {
    /** Nothing until one is sent for the first time. */
    receiptSending,

    /** Takes a national number of ten digits. Tells whether the text is on its way; if not, whoever reads the screen knows. */
    async sendReceipt(phoneNumber: string, receiptUrl: string) {
      setReceiptSending(true);
      const message = { phoneNumber: `+1${phoneNumber}`, message: writeMessage(receiptUrl) };
      const isSent = await post('send-sms-message', message).then(
        () => true,
        error => {
          showError(getUnsentMessage(error, 'Phone number is invalid. Please try again.'));
          return false;
        },
      );
      setReceiptSending(false);
      return isSent;
    },
  };
}

function getTemplate(type: EReceiptType, isGuest: boolean): EConfigurableText | undefined {
  switch (type) {
    case EReceiptType.Wash:
      return isGuest ? EConfigurableText.GuestCheckoutReceiptText : EConfigurableText.RetailCheckoutReceiptText;
    case EReceiptType.GiftCard:
      return EConfigurableText.GiftCardReceiptText;
    case EReceiptType.Merchandise:
      return EConfigurableText.MerchandiseReceiptText;
    case EReceiptType.PrepaidPlan:
      return undefined;
  }
}

function fill(template: string, business: string, receiptUrl: string) {
  // Functions, so that a "$" stays one.
  return template.replace('[BusinessName]', () => business).replace('[ReceiptUrl]', () => receiptUrl);
}
