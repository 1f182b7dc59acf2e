import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useToRef } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import { AttendantLocationOverrideContextProvider } from './AttendantLocationOverrideContext';

const MINUTE = 60_000;

export function AttendantLocationOverrideProvider({ children }: PropsWithChildren) {
  const { watchedCurrentLocation, setOverrideUserLocation } = useLocationContext();
  const siteOfTablet = useToRef(watchedCurrentLocation);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const stayAt = (site: Site | undefined) => {
    clearTimeout(timer.current);
    setOverrideUserLocation(site);
  };

  const lockLocationWithTimeout = () => {
    const site = siteOfTablet.current;
    const minutes = site?.attendant_mode_location_lock_timeout;
    stayAt(minutes ? site : undefined);
    if (minutes) timer.current = setTimeout(lockLocationWithTimeout, minutes * MINUTE);
  };

  return (
    <AttendantLocationOverrideContextProvider
      value={{
        lockLocationWithTimeout,
        clearLockedLocation: () => stayAt(undefined),
        manaullySetLocation: stayAt,
      }}
    >
      {children}
    </AttendantLocationOverrideContextProvider>
  );
}
