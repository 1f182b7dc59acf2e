import { ActivityIndicator } from 'react-native-paper';

/** A spinner for a row whose values are on their way. */
export function getVehicleFormOptionAdditionalContent(isLoading: boolean) {
  return isLoading ? <ActivityIndicator size="small" accessibilityLabel="Loading" /> : undefined;
}
