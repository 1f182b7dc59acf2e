import { type FetchDataOptions, useLoader } from './useLoader';

/** Loads when the screen comes and after each change of a dependency. The earlier data stays until the answer. */
export function useFetchDataWithDependencies<Data>(
  fetcher: () => Data | Promise<Data>,
  dependencies: readonly unknown[],
  options?: Pick<FetchDataOptions, 'followsAccount'>,
) {
  return useLoader({ key: '', fetcher, dependencies, ...options });
}
