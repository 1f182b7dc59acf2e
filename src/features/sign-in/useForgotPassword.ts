import { use } from 'react';
import { Keyboard } from 'react-native';
import { AuthContext, EForgotPasswordResult, ErrorUtility, useModal } from '@/core';

/** Has a password-reset code sent, or shows why there is none. */
export function useForgotPassword() {
  const { forgotPassword } = use(AuthContext);
  const { showError } = useModal();

  return {
    /** Whether the code was sent. */
    async handleForgotPassword(email: string) {
      Keyboard.dismiss();
      const result = await ErrorUtility.watchError(forgotPassword(email));
      if (result === EForgotPasswordResult.Success) return true;

      const [message, heading] = REFUSALS[result];
      showError(message, heading);
      return false;
    },
  };
}

/** The message and, where it has one of its own, the heading. */
const REFUSALS: Record<Exclude<EForgotPasswordResult, EForgotPasswordResult.Success>, [string, string?]> = {
  [EForgotPasswordResult.NotAuthorized]: [
    'A temporary password has already been issued by customer service. Please login with this temporary password, or contact support for a new temporary password.',
    'Please login with temporary password.',
  ],
  [EForgotPasswordResult.RateLimitExceeded]: [
    'You have attempted to reset your password too many times. Please contact support if you need assistance resetting your password.',
  ],
  [EForgotPasswordResult.InvalidParameter]: [
    'We cannot reset your password. Please contact support to receive a temporary password.',
  ],
  [EForgotPasswordResult.UnknownError]: [
    'We encountered an error when trying to reset your password. Please try again or contact support.',
  ],
};
