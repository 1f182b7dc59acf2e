import { useState } from 'react';
import { useDebouncedEffect, useFetchDataByKey } from '@/core';

/** Asks for what is typed once the typing pauses. What was found for another text is gone by then. */
export function useFetchWhenTyped<Data>(typed: string, fetcher: (typed: string) => Promise<Data>, waitMs?: number) {
  const [settled, setSettled] = useState(typed);
  useDebouncedEffect(() => setSettled(typed), [typed], waitMs);

  const isSettled = typed === settled;
  const loader = useFetchDataByKey((isSettled && typed) || null, fetcher, { followsAccount: false });
  return { ...loader, loading: !!typed && (!isSettled || loader.loading) };
}
