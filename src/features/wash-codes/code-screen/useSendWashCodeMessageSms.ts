import { getUnsentMessage, useModal, useTwilioApi } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';

export function useSendWashCodeMessageSms() {
  const { post } = useTwilioApi();
  const { showError } = useModal();

  return {
    /** Texts the code to a national number. Whoever reads the screen is told when that fails. */
    async sendWashCodeSms({ external_id__c }: WashCode, phoneNumber: string) {
      const message = { phoneNumber: `+1${phoneNumber}`, codeExternalId: external_id__c };
      await post('send-wash-code-message', message).catch(error =>
        showError(getUnsentMessage(error, 'Phone number is invalid. Please try again.')),
      );
    },
  };
}
