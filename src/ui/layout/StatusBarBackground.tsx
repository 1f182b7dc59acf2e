import { StatusBar } from 'expo-status-bar';

/** Light signs in the status bar. The app draws beneath it: the colour behind them is that of each screen's header. */
export function StatusBarBackground() {
  return <StatusBar style="light" />;
}
