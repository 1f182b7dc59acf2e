import { BLOCKED_PHONE_NUMBER_MESSAGE, VOIP_PHONE_NUMBER_MESSAGE } from '@/common';
import { useOnChange } from '@/core';
import { EkFormValidation } from '@/ui';
import { useCheckPhoneFraudulent } from './useCheckPhoneFraudulent';

/** Checks a number as soon as it is complete, and again whenever it has changed. */
export function usePhoneCheck(phoneNumber: string, blockedMessage = BLOCKED_PHONE_NUMBER_MESSAGE) {
  const { verifyPhoneNumber, ...check } = useCheckPhoneFraudulent(phoneNumber);
  const { isBlocked, isBlockedFromVoip } = check.phoneNumberVerification ?? {};

  useOnChange(() => {
    if (isPhoneNumber(phoneNumber)) verifyPhoneNumber();
  }, [phoneNumber]);

  return {
    ...check,
    phoneFormValue: phoneNumber,
    isBlockedByVoipValidation: Boolean(isBlocked || isBlockedFromVoip),
    voipErrorMessage: isBlocked ? blockedMessage : isBlockedFromVoip ? VOIP_PHONE_NUMBER_MESSAGE : undefined,
  };
}

export const isPhoneNumber = (text: string) => EkFormValidation.PHONE_PATTERN.value.test(text);
