import { useState } from 'react';
import { formatToPhone } from '@/core';
import { usePhoneCheck } from './usePhoneCheck';

/** Holds a phone number while it is typed, and says whether it can be used. */
export function usePhoneVoipValidation(initialNumber?: string | null) {
  const [phoneNumber, setPhoneFormValue] = useState(formatToPhone(initialNumber));

  return {
    ...usePhoneCheck(phoneNumber),
    setPhoneFormValue,
    handlePhoneChange: (text: string) => setPhoneFormValue(formatToPhone(text)),
  };
}
