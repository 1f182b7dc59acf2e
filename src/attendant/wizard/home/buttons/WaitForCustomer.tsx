import type { PropsWithChildren, ReactNode } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { ZudActionButton, ZudContainer, ZudLoadingIndicator, ZudText } from '@/ui';

interface WaitForCustomerProps {
  isWaiting?: boolean;
  /** What can be done while the customer can't be loaded. */
  withoutCustomer?: ReactNode;
}

/** What sells to a customer waits until the app knows them, and speaks for them. */
export function WaitForCustomer({
  isWaiting = false,
  withoutCustomer,
  children,
}: PropsWithChildren<WaitForCustomerProps>) {
  const { impersonationComplete, isError, loading, refreshUserAccountContext } = useUserContextAttendantApp();
  if (impersonationComplete && !isWaiting) return children;

  if (!impersonationComplete && isError && !loading) {
    return (
      <ZudContainer gap={4} padding={4}>
        <ZudText.BodyMd color="text" align="center">
          The customer could not be loaded.
        </ZudText.BodyMd>
        <ZudActionButton label="Try again" mode="principal-action" onPress={() => refreshUserAccountContext()} />
        {withoutCustomer}
      </ZudContainer>
    );
  }
  return (
    <ZudContainer padding={10}>
      <ZudLoadingIndicator />
    </ZudContainer>
  );
}
