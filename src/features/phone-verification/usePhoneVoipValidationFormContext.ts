import { useFormContext, useWatch } from 'react-hook-form';
import { VOIP_PHONE_NUMBER_MESSAGE } from '@/common';
import { useOnChange } from '@/core';
import { acceptField } from '@/ui';
import { isPhoneNumber, usePhoneCheck } from './usePhoneCheck';

interface PhoneFieldOptions {
  /** Says beside the field when its number can't be used. */
  setFormErrors?: boolean;
  customBlockedMessage?: string;
  /** Stands beside the field while its number is being checked. */
  loadingMessage?: string;
}

/** Says whether the phone number in a field of the form around it can be used. */
export function usePhoneVoipValidationFormContext(
  name: string,
  { setFormErrors = false, customBlockedMessage, loadingMessage = 'Verifying phone number...' }: PhoneFieldOptions = {},
) {
  const form = useFormContext();
  const phoneNumber: string = useWatch({ name }) ?? '';
  const check = usePhoneCheck(phoneNumber, customBlockedMessage);

  const message = check.isPhoneNumberVerificationLoading
    ? isPhoneNumber(phoneNumber) && loadingMessage
    : check.phoneNumberVerification?.isBlockedFromVoip
      ? VOIP_PHONE_NUMBER_MESSAGE
      : check.voipErrorMessage;

  // The form forgets the error with each change of the field.
  useOnChange(() => {
    if (!setFormErrors) return;
    if (message) form.setError(name, { type: ERROR_TYPE, message });
    // The field's own rules have errors too.
    else if (form.getFieldState(name).error?.type === ERROR_TYPE) acceptField(form, name);
  }, [message, phoneNumber, name, setFormErrors]);

  return check;
}

const ERROR_TYPE = 'phoneCheck';
