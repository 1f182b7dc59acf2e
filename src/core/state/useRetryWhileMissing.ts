import { useEffect, useEffectEvent, useRef } from 'react';

interface Loader {
  data: unknown;
  /** Another one after each failure. */
  error: unknown;
  retry: (options: { setLoading: boolean }) => unknown;
}

/** For what the app can't do without: while there is no data yet, a failed load is followed by another. */
export function useRetryWhileMissing({ data, error, retry }: Loader) {
  const isMissing = data === null;
  const pause = useRef(FIRST_PAUSE_MS);
  const tryAgain = useEffectEvent(() => retry({ setLoading: false }));

  useEffect(() => {
    // A tablet runs for weeks: the next failure has nothing to do with this one.
    if (!isMissing) pause.current = FIRST_PAUSE_MS;
    if (!error || !isMissing) return;
    const timer = setTimeout(() => tryAgain(), pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [error, isMissing]);
}

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;
