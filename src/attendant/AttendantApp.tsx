import { InternetConnectivityHandler } from '@/features/connectivity/InternetConnectivityHandler';
import { Navigation } from '@/features/navigation/Navigation';
import { StatusBarBackground } from '@/ui';
import { AttendantAppProvider } from './AttendantAppProvider';
import { AttendantAppNavigator } from './navigation/AttendantAppNavigator';

export default function AttendantApp() {
  return (
    <>
      <Navigation colorScheme="light">
        <AttendantAppProvider>
          <AttendantAppNavigator />
        </AttendantAppProvider>
      </Navigation>
      <StatusBarBackground />
      <InternetConnectivityHandler />
    </>
  );
}
