import { openContactLink } from './openContactLink';

/** Gives the operation that opens the message composer with a recipient and a text. */
export function useShareToSmsTextMessage() {
  return shareToSmsTextMessage;
}

function shareToSmsTextMessage(phoneNumber: string, text: string) {
  openContactLink(`sms:${phoneNumber}?body=${encodeURIComponent(text)}`);
}
