import { ZudSnackbar } from '@/ui';
import { useIntercom } from './IntercomContext';

const SHOWN_MS = 4000;

export function IntercomErrorSnackbar() {
  const { isAttendantMode, error, clearError } = useIntercom();
  if (!isAttendantMode || !error) return null;
  return (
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
  );
}
