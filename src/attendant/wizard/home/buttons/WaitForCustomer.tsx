import type { PropsWithChildren, ReactNode } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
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
  const { impersonationComplete, isError, loading } = useUserContextAttendantApp();
  const { refreshWashData } = useGetWashContext();
  const { retrySelectedMemberData } = useTunnelSessionsContext();
  if (impersonationComplete && !isWaiting) return children;

  const tryAgain = () => {
    // The customer with them.
    refreshWashData();
    retrySelectedMemberData();
  };

  if (!impersonationComplete && isError && !loading) {
    return (
      <ZudContainer gap={4} padding={4}>
        <ZudText.BodyMd color="text" align="center">
          The customer could not be loaded.
        </ZudText.BodyMd>
        <ZudActionButton label="Try again" mode="principal-action" onPress={tryAgain} />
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
