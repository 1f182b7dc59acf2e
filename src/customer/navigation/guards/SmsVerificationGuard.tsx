import type { PropsWithChildren } from 'react';
import { PauseLoading, useUserImpersonation } from '@/core';
import { SmsVerificationScreen } from '@/customer/phone-verification/SmsVerificationScreen';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';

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
