import { PauseLoading, useAppModeContext } from '@/core';
import { InternetConnectivityHandler } from '@/features/connectivity/InternetConnectivityHandler';
import { ComingSoonScreen } from '@/features/navigation/ComingSoonScreen';
import { Navigation } from '@/features/navigation/Navigation';
import { StatusBarBackground } from '@/ui';

export default function AttendantApp() {
  const { enterCustomerAppMode } = useAppModeContext();

  return (
    <>
      <Navigation colorScheme="light">
        <PauseLoading>
          {/* Without the `false` the customer app would come straight back here. */}
          <ComingSoonScreen goBack={() => enterCustomerAppMode(false)} />
        </PauseLoading>
      </Navigation>
      <StatusBarBackground />
      <InternetConnectivityHandler />
    </>
  );
}
