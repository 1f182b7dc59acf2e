import { use } from 'react';
import { EAuthScreen, SignInContext } from '@/core';
import { ForgotPasswordForm } from '@/features/sign-in/ForgotPasswordForm';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';

export function ForgotPassword() {
  const { setAuthScreen } = use(SignInContext);
  return (
    <>
      <PreNavHeader title="Forgot Password" backAction={() => setAuthScreen(EAuthScreen.Lookup)} />
      <ForgotPasswordForm />
    </>
  );
}
