import { InternetConnectivityHandler } from '@/features/connectivity/InternetConnectivityHandler';
import { Navigation } from '@/features/navigation/Navigation';
import { StatusBarBackground } from '@/ui';
import { CustomerAppProvider } from './CustomerAppProvider';
import { RootNavigator } from './navigation/RootNavigator';

export function CustomerApp() {
  return (
    <CustomerAppProvider>
      <Navigation colorScheme="light">
        <RootNavigator />
      </Navigation>
      <StatusBarBackground />
      <InternetConnectivityHandler />
    </CustomerAppProvider>
  );
}
