import { useRef, useState } from 'react';
import { useOnChange } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';

const LONG_MS = 30 * 60 * 1000;

/** Whether the phone hasn't been at any site for long: it can have been put away at one, and be looked at again at home. */
export function useIsLongGone() {
  const { currentLocation, userLocation } = useLocationContext();
  const latestAtSite = useRef(0);
  const [isLongGone, setIsLongGone] = useState(false);

  useOnChange(() => {
    if (!userLocation) return;
    if (currentLocation) latestAtSite.current = userLocation.timestamp;
    setIsLongGone(userLocation.timestamp - latestAtSite.current > LONG_MS);
  }, [userLocation, currentLocation]);
  return isLongGone;
}
