import { ELottieAnimations } from '@/common';
import { useModal } from '@/core';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { ForgotPasswordForm } from '@/features/sign-in/ForgotPasswordForm';

/** A new password for someone who is signed in. The code has been mailed on the way here. */
export function ForgotPasswordScreen() {
  const { lottieAnimation } = useModal();
  const navigation = useRootNavigation();

  const showSuccess = () =>
    lottieAnimation({
      animation: ELottieAnimations.Success,
      headline: 'Password Changed!',
      message: 'Your password has been changed successfully.',
      timeout: 6000,
      loop: false,
      animationHeight: 250,
      showClose: false,
      onClose() {
        if (navigation.isFocused()) navigation.goBack();
      },
    });

  return <ForgotPasswordForm headerOverride="Change Password" onResetPasswordSuccess={showSuccess} />;
}
