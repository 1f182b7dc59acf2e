import { useState } from 'react';
import { useRetryWhileMissing } from '@/core';
import type { CardReaderHandle } from '@/sdk/card-reader';

/** Starts what card readers need. Where the server can't be reached, it is tried again until it can. */
export function useReaderService({ isInitialized, initialize }: CardReaderHandle) {
  const [failure, setFailure] = useState<Error>();

  const startService = async () => {
    const { error } = await initialize();
    if (!error) return;
    const cause = new Error(`The card reader service could not start: ${error.message}`);
    setFailure(cause);
    throw cause;
  };

  useRetryWhileMissing({
    data: isInitialized || null,
    error: failure,
    retry: () =>
      startService().catch(() => {
        // The request has reported it, and the next attempt follows.
      }),
  });

  return startService;
}
