import { type FetchDataOptions, useLoader } from './useLoader';

/**
 * Loads a screen's data from the server. Of several loads only the latest writes its outcome, and only while the
 * screen is there. When another user or account comes into force, what was loaded goes and is asked for again; what
 * was set by hand stays until then.
 */
export function useFetchData<Data>(fetcher: () => Data | Promise<Data>, options?: FetchDataOptions) {
  return useLoader({ key: '', fetcher, ...options });
}
