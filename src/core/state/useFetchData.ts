import { useEffect, useState } from 'react';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { useLatestRequest } from './useLatestRequest';
import { useMountedRef } from './useMountedRef';

type FetchDataOptions = {
  /** Off for a loader that waits for its first `retry`. */
  handleInitialDataLoad?: boolean;
};

/**
 * Loads a screen's data from the server. Of several loads only the latest writes its outcome, and only while the
 * screen is there.
 */
export function useFetchData<Data>(
  fetcher: () => Data | Promise<Data>,
  { handleInitialDataLoad = true }: FetchDataOptions = {},
) {
  const [data, setData] = useState<Data | null>(null);
  const [error, setError] = useState<unknown>(null);
  const [loading, setLoading] = useState(handleInitialDataLoad);
  const requests = useLatestRequest();
  const mounted = useMountedRef();

  /** Tells whether this load wrote its outcome, be it data or a failure. */
  const retry = async ({ setLoading: showLoading = true } = {}) => {
    const isLatest = requests.begin();
    if (showLoading) setLoading(true);
    setError(null);

    const outcome = await load(fetcher);
    if (!isLatest() || !mounted.current) return false;

    if ('data' in outcome) setData(outcome.data);
    else setError(outcome.error);
    setLoading(false);
    return true;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first load happens once
  useEffect(() => {
    if (handleInitialDataLoad) retry();
  }, []);

  return { data, error, loading, isError: error !== null, setData, retry };
}

async function load<Data>(fetcher: () => Data | Promise<Data>): Promise<{ data: Data } | { error: unknown }> {
  try {
    return { data: await ErrorUtility.watchError(fetcher) };
  } catch (error) {
    return { error };
  }
}
