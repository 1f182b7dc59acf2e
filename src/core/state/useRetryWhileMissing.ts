import { useEffect, useRef } from 'react';

interface Loader {
  data: unknown;
  error: unknown;
  retry: (options: { setLoading: boolean }) => unknown;
}

/** For what the app can't do without: while there is no data yet, a failed load is followed by another. */
export function useRetryWhileMissing({ data, error, retry }: Loader) {
  const isMissing = data === null;
  const pause = useRef(FIRST_PAUSE_MS);

  useEffect(() => {
    if (!error || !isMissing) return;
    const timer = setTimeout(() => retry({ setLoading: false }), pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [error, isMissing, retry]);
}

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;
