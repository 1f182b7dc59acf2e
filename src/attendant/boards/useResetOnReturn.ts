import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useConfiguration, useOnChange } from '@/core';
import { useReturns } from '@/ui';

interface Board {
  /** Whether its first load is under way. Missing until the cars are looked for. */
  loading: boolean | undefined;
  refresh: () => unknown;
}

/** Who comes to a board has finished with the car before: nobody is served any more, and the cars are asked for anew. */
export function useResetOnReturn({ loading, refresh }: Board) {
  const navigation = useNavigation();
  const { serveNobody } = useServed();
  const isActive = useConfiguration().app.currentState === 'active';
  const returns = useReturns();
  // At which return each was done last.
  const saleEnded = useRef(returns);
  const refreshed = useRef(returns);

  useOnChange(() => {
    if (!isActive || !navigation.isFocused()) return;
    // Not only once the cars are there: they would be drawn twice.
    if (saleEnded.current !== returns) serveNobody();
    saleEnded.current = returns;
    if (loading === undefined || refreshed.current === returns) return;
    refreshed.current = returns;
    if (!loading) refresh();
  }, [returns, loading, isActive]);
}
