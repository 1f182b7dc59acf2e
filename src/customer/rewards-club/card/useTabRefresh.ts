import { useState } from 'react';
import { useOnChange } from '@/core';

/** Loads a tab anew whenever it is shown, and when the customer pulls it down. */
export function useTabRefresh(load: () => Promise<unknown>) {
  const [reason, setReason] = useState<'shown' | 'pulled' | null>('shown');

  const refresh = async (because: 'shown' | 'pulled') => {
    setReason(because);
    await load();
    setReason(null);
  };
  useOnChange(() => refresh('shown'), []);

  return {
    isRefreshing: reason !== null,
    isPulled: reason === 'pulled',
    pull: () => refresh('pulled'),
    retry: () => refresh('shown'),
  };
}
