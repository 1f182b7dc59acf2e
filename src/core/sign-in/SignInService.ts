import { PASSWORD_VALIDATORS } from '@/common';

export const SignInService = {
  /** The rules of a new password, in the order shown. */
  passwordValidators: PASSWORD_VALIDATORS,
};
