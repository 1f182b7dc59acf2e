import { ZudButtonBase, ZudContainer, ZudStatusIndicator } from '@/ui';

interface RefreshButtonProps {
  pollingMode: boolean;
  refreshing: boolean;
  /** Until the board has something to show. */
  loading: boolean;
  refreshSessions: () => unknown;
}

/** Also tells whether the board is live: green when it is, yellow when the server is asked at intervals. */
export function RefreshButton({ pollingMode, refreshing, loading, refreshSessions }: RefreshButtonProps) {
  return (
    <ZudContainer flexDirection="row" alignItems="center" gap={2}>
      <ZudStatusIndicator status={pollingMode ? 'yellow' : loading ? 'red' : 'green'} />
      <ZudButtonBase
        buttonType="outlined"
        colorType="primary"
        size="sm"
        label="Refresh"
        iconLeft="refresh"
        loading={refreshing}
        onPress={refreshSessions}
      />
    </ZudContainer>
  );
}
