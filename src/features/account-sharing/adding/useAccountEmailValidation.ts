import { useEffect, useState } from 'react';

export enum EUserEmailValidation {
  initial = 'initial',
  unknown = 'unknown',
  validating = 'validating',
  exists = 'exists',
  isNew = 'isNew',
}

interface EmailField {
  /** At first. */
  email: string;
  isDirty: boolean;
  isValid: boolean;
  /** Whether the address is new to the account. */
  verifyAddUser: (email: string) => boolean;
}

/** Tells of the address that somebody types whether it is new, once they pause. */
export function useAccountEmailValidation({ email, isDirty, isValid, verifyAddUser }: EmailField) {
  const [typed, setTyped] = useState(email.trim());
  const [settled, setSettled] = useState(typed);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(typed), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  const getState = () => {
    if (!isValid) return EUserEmailValidation.unknown;
    if (!isDirty) return EUserEmailValidation.initial;
    if (settled !== typed) return EUserEmailValidation.validating;
    return verifyAddUser(settled) ? EUserEmailValidation.isNew : EUserEmailValidation.exists;
  };

  return { accountEmailValidation: getState(), onEmailChange: (text: string) => setTyped(text.trim()) };
}

// Longer than it takes a field to show that it is wrong.
const PAUSE_MS = 200;
