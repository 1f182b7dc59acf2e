import { useEffect, useEffectEvent, useState } from 'react';
import type { CardReaderHandle } from '@/sdk/card-reader';

/** Starts what card readers need. Where the server can't be reached, it is tried again until it can. */
export function useReaderService({ isInitialized, initialize }: CardReaderHandle) {
  const [failures, setFailures] = useState(0);

  const startService = async () => {
    const { error } = await initialize();
    if (!error) return;
    setFailures(count => count + 1);
    throw new Error(`The card reader service could not start: ${error.message}`);
  };

  const tryAgain = useEffectEvent(() => {
    startService().catch(() => {
      // The request has reported it, and the next attempt follows.
    });
  });
  useEffect(() => {
    if (!failures || isInitialized) return;
    const timer = setTimeout(() => tryAgain(), Math.min(1000 * 2 ** failures, LONGEST_PAUSE_MS));
    return () => clearTimeout(timer);
  }, [failures, isInitialized]);

  return startService;
}

const LONGEST_PAUSE_MS = 60_000;
