import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ZudSnackbar } from '@/ui';
import { useIntercom } from './IntercomContext';

const SHOWN_MS = 4000;
const HEADER_HEIGHT = 56;

export function IntercomErrorSnackbar() {
  const { isAttendantMode, error, clearError } = useIntercom();
  const { top } = useSafeAreaInsets();
  if (!isAttendantMode || !error) return null;
  return (
    <View pointerEvents="box-none" style={{ position: 'absolute', top: top + HEADER_HEIGHT, width: '100%' }}>
      <ZudSnackbar
        // A further failure has its full time.
        key={error.action}
        visible
        type="warning"
        label={error.message}
        icon="close"
        onIconPress={clearError}
        onDismiss={clearError}
        duration={SHOWN_MS}
      />
    </View>
  );
}
