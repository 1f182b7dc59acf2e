import { useOneAtATime } from '@/ui/buttons/useOneAtATime';
import { useRefreshContext } from './RefreshContext';

/** What the refresh control of a page takes, so that a pull reloads all that has registered for it. */
export function usePullToRefresh() {
  const { triggerRefresh } = useRefreshContext();
  const { isBusy, run } = useOneAtATime();

  const refresh = () =>
    triggerRefresh().catch(() => {
      // Whoever reloads reports its own failure. The page keeps what it had.
    });
  return { refreshing: isBusy, onRefresh: () => void run(refresh) };
}
