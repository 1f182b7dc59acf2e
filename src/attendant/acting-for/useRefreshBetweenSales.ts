import { useRef } from 'react';
import { useOnChange } from '@/core';
import { useServed } from './ServedContext';

/**
 * For what is the same for every customer, such as the plans on sale. It stays from one to the next, but tablets stay on
 * for days: so it's asked for anew with the first sale after a while.
 */
export function useRefreshBetweenSales(refresh: () => unknown) {
  const { served } = useServed();
  const askedAt = useRef(Date.now());

  useOnChange(() => {
    if (Date.now() - askedAt.current < LONGEST_USE_MS) return;
    askedAt.current = Date.now();
    refresh();
  }, [served.sale]);
}

const LONGEST_USE_MS = 15 * 60_000;
