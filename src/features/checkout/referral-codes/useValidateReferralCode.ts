import { useState } from 'react';
import { type ReferralValidation, useReferralCodeValidator } from './useReferralCodeValidator';

/** The check of a typed code, with what it said last. */
export function useValidateReferralCode(currentUsersReferralCode: string | null | undefined) {
  const validate = useReferralCodeValidator(currentUsersReferralCode);
  const [validationState, setValidationState] = useState<ReferralValidation>({});
  const [validating, setValidating] = useState(false);

  /** No answer where the server couldn't be asked, which the request has reported. */
  const validateReferral = async (typedCode: string) => {
    setValidating(true);
    const result = await validate(typedCode).catch(() => undefined);
    if (result) setValidationState(result);
    setValidating(false);
    return result;
  };

  return { validateReferral, validationState, validating };
}
