import type { PropsWithChildren } from 'react';
import { PauseLoading, useUserImpersonation } from '@/core';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';
import { SmsVerificationScreen } from '@/features/phone-verification/SmsVerificationScreen';

export function SmsVerificationGuard({ children }: PropsWithChildren) {
  const { needsVerification } = useSmsVerificationContext();
  const { impersonatingUserId } = useUserImpersonation();

  if (!needsVerification || impersonatingUserId) return children;
  return (
    <PauseLoading>
      <SmsVerificationScreen />
    </PauseLoading>
  );
}
