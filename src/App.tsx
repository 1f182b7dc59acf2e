import { use, useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { AuthContext, startErrorReports, useAppModeContext } from '@/core';
import { CustomerApp } from '@/customer/CustomerApp';
import { useTrackingPermissions } from '@/features/navigation/useTrackingPermissions';
import { errorReports } from '@/sdk/error-reports';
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
      <GestureHandlerRootView style={styles.root} onTouchStart={Keyboard.dismiss}>
        <AppContent />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

function AppContent() {
  return (
    <SafeAreaView edges={['bottom']} style={styles.content}>
      {/* Screens that ask for the insets learn that they end above the home indicator. */}
      <SafeAreaProvider initialMetrics={METRICS_ABOVE_BOTTOM}>
        <GlobalAppProvider>
          <AppRouter />
        </GlobalAppProvider>
      </SafeAreaProvider>
    </SafeAreaView>
  );
}

const METRICS_ABOVE_BOTTOM = initialWindowMetrics && {
  ...initialWindowMetrics,
  insets: { ...initialWindowMetrics.insets, bottom: 0 },
};

/** Shows one of the two apps. Entering the other starts it afresh. */
export function AppRouter() {
  const { appMode } = useAppModeContext();
  const { loggedIn } = use(AuthContext);

  return appMode === 'Attendant' && loggedIn ? <LazyAttendantApp /> : <CustomerApp />;
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: 'white' },
  content: { flex: 1 },
});
