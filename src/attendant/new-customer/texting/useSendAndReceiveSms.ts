import { EConfigurableText, ESmsMessageType } from '@/common';
import { getUnsentMessage, useBrandingContext, useConfigurableText, useTwilioApi } from '@/core';

/** What came back. Without a text there's no reply yet. */
type TextReply = { metadata?: { Body?: string | null } | null } | null | undefined;

/** Asks customers for their e-mail address by text message. */
export function useSendAndReceiveSms() {
  const { post } = useTwilioApi();
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const message = text(EConfigurableText.AttendantModeTextMessage).replace('[BusinessName]', () => info?.name ?? '');

  return {
    /** Gives why it wasn't sent, if so. It never fails. */
    pushTextMessage: (phoneNumber: string) =>
      post('send-sms-message', { phoneNumber, message: message || undefined }).then(
        isSent => (isSent ? undefined : INVALID_NUMBER),
        error => getUnsentMessage(error, INVALID_NUMBER),
      ),
    pullTextMessage: (phoneNumber: string, dateLimit: string) =>
      post<TextReply>('receive-sms-message', { phoneNumber, dateLimit, messageType: ESmsMessageType.Default }),
  };
}

const INVALID_NUMBER = 'Invalid phone number';
