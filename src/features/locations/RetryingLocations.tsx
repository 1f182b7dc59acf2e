import { ActivityIndicator } from 'react-native-paper';
import { EkText, ZudContainer } from '@/ui';

/** Stands in place of the sites while a list that could not be loaded is asked for again. */
export function RetryingLocations() {
  return (
    <ZudContainer alignItems="center" padding={6} gap={4}>
      <ActivityIndicator accessibilityLabel="Loading" />
      <EkText size={16} aria-live="polite" style={{ textAlign: 'center' }}>
        We could not load the locations. We are trying again.
      </EkText>
    </ZudContainer>
  );
}
