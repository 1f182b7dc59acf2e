import { useEffect } from 'react';
import { useFetchData } from './useFetchData';

/** Loads when the screen comes and after each change of a dependency. */
export function useFetchDataWithDependencies<Data>(
  fetcher: () => Data | Promise<Data>,
  dependencies: readonly unknown[],
) {
  const loader = useFetchData(fetcher, { handleInitialDataLoad: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the data depends on
  useEffect(() => {
    loader.retry();
  }, [...dependencies]);

  return loader;
}
