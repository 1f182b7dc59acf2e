import { type FetchDataOptions, type FetchKey, useLoader } from './useLoader';

/**
 * Loads what belongs to a key, such as a vehicle's id, and loads anew with each other key. It never returns the data of
 * another key, nor anything while there is none.
 */
export function useFetchDataByKey<Key extends FetchKey, Data>(
  key: Key,
  fetcher: (key: NonNullable<Key>) => Data | Promise<Data>,
  options?: FetchDataOptions,
) {
  return useLoader({ key, fetcher, ...options });
}
