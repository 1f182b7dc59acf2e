import { use, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import {
  AuthContext,
  EAuthMethod,
  ErrorBoundary,
  environment,
  PrecompiledScreen,
  startErrorReports,
  useAppModeContext,
} from '@/core';
import { CustomerApp } from '@/customer/CustomerApp';
import { useTrackingPermissions } from '@/features/navigation/useTrackingPermissions';
import { ScreenBoundary } from '@/features/support/ScreenBoundary';
import { errorReports } from '@/sdk/error-reports';
import { dismissKeyboard } from '@/ui';
import { GlobalAppProvider } from './GlobalAppProvider';
import { LazyAttendantApp } from './LazyAttendantApp';

startErrorReports();

export default errorReports.wrap(App);

export function App() {
  const { checkPermissions } = useTrackingPermissions();

  useEffect(() => {
    checkPermissions();
  }, [checkPermissions]);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <GestureHandlerRootView style={styles.root} onTouchStart={dismissKeyboard}>
        <AppContent />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

function AppContent() {
  const insets = useSafeAreaInsets();
  return (
    <SafeAreaView edges={['bottom']} style={styles.content}>
      {/* Screens learn that they end above the home indicator, and that the window is larger. */}
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
        <ErrorBoundary renderError={retry => <CannotStartScreen retry={retry} />}>
          <GlobalAppProvider>
            <AppRouter />
          </GlobalAppProvider>
        </ErrorBoundary>
      </SafeAreaInsetsContext>
    </SafeAreaView>
  );
}

/** For an error beneath both apps, where there may be no theme. */
function CannotStartScreen({ retry }: { retry: () => void }) {
  return (
    <PrecompiledScreen
      image={environment.images.icon}
      header="Something went wrong"
      body="Please try again."
      button={{ text: 'Try again', action: retry, color: environment.screens.buttonColor }}
    />
  );
}

/** Shows one of the two apps. Entering the other starts it afresh. */
export function AppRouter() {
  const { appMode, enterCustomerAppMode } = useAppModeContext();
  const { loggedIn, authMethod, logOut } = use(AuthContext);
  // Whoever came with a PIN has no customer app to go back to.
  const leave = authMethod === EAuthMethod.PIN ? logOut : () => enterCustomerAppMode(false);

  return appMode === 'Attendant' && loggedIn ? (
    <ScreenBoundary key="attendant" isApp goBack={leave}>
      <LazyAttendantApp goBack={leave} />
    </ScreenBoundary>
  ) : (
    <ScreenBoundary key="customer" isApp>
      <CustomerApp />
    </ScreenBoundary>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: 'white' },
  content: { flex: 1 },
});
