import { useEffect, useEffectEvent, useRef } from 'react';
import { EEndpointType } from '@/common';
import { useApi, useFetchData } from '@/core';
import type { Site } from './Site';

/** The sites of the operator. While there is no list yet, a failed request is followed by another. */
export function useLocations() {
  const { post } = useApi(EEndpointType.Anonymous, 'dunbrisk-locations');
  const { data, error, loading, retry } = useFetchData(() => post<Site[]>('get-dunbrisk-locations-for-mobile'), {
    followsAccount: false,
  });
  const isMissing = data === null;

  const pause = useRef(FIRST_PAUSE_MS);
  const askAgain = useEffectEvent(() => retry({ setLoading: false }));

  useEffect(() => {
    if (!error || !isMissing) return;
    const timer = setTimeout(() => askAgain(), pause.current);
    pause.current = Math.min(2 * pause.current, LONGEST_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [error, isMissing]);

  return {
    locations: data ?? NO_SITES,
    isLoadingLocations: loading,
    /** No list has come yet, and nobody should wait for it. An empty one is an answer. */
    isRetryingLocations: isMissing && !loading,
    refreshLocations: retry,
  };
}

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

const NO_SITES: Site[] = [];
