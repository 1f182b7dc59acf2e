import { useEffect, useEffectEvent } from 'react';
import { BLOCKED_PHONE_NUMBER_MESSAGE, VOIP_PHONE_NUMBER_MESSAGE } from '@/common';
import { EkFormValidation } from '@/ui';
import { useCheckPhoneFraudulent } from './useCheckPhoneFraudulent';

/** Checks a number as soon as it is complete, and again whenever it has changed. */
export function usePhoneCheck(phoneNumber: string, blockedMessage = BLOCKED_PHONE_NUMBER_MESSAGE) {
  const { verifyPhoneNumber, ...check } = useCheckPhoneFraudulent(phoneNumber);
  const { isBlocked, isBlockedFromVoip } = check.phoneNumberVerification ?? {};

  const verifyIfComplete = useEffectEvent(() => {
    if (isPhoneNumber(phoneNumber)) verifyPhoneNumber();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each number is checked
  useEffect(() => verifyIfComplete(), [phoneNumber]);

  return {
    ...check,
    phoneFormValue: phoneNumber,
    isBlockedByVoipValidation: Boolean(isBlocked || isBlockedFromVoip),
    voipErrorMessage: isBlocked ? blockedMessage : isBlockedFromVoip ? VOIP_PHONE_NUMBER_MESSAGE : undefined,
  };
}

export const isPhoneNumber = (text: string) => EkFormValidation.PHONE_PATTERN.value.test(text);
