/** The size of the app's window. */
export { useSafeAreaFrame as useWindowFrame } from 'react-native-safe-area-context';
