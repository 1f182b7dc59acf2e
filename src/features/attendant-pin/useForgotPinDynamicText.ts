import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';

export function useForgotPinDynamicText() {
  const text = useConfigurableText();
  return {
    attendantPinForgotModalTitle: text(EConfigurableText.AttendantPinForgotModalTitle, 'Forgot PIN?'),
    attendantPinForgotResetPin: text(EConfigurableText.AttendantPinForgotResetPin, 'Reset PIN'),
    attendantPinForgotSendCurrentPin: text(EConfigurableText.AttendantPinForgotSendCurrentPin, 'Send Current PIN'),
    attendantPinForgotConfirmationTitle: text(EConfigurableText.AttendantPinForgotConfirmationTitle, 'Email Sent!'),
    attendantPinForgotConfirmationMessage: text(
      EConfigurableText.AttendantPinForgotConfirmationMessage,
      'An email has been sent to [ProvidedEmail] with your PIN information. Please check your inbox and spam folder.',
    ),
  };
}
