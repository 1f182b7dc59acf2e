import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useLatestRequest, useToRef } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import { AttendantLocationOverrideContextProvider } from './AttendantLocationOverrideContext';

const MINUTE = 60_000;

export function AttendantLocationOverrideProvider({ children }: PropsWithChildren) {
  const { watchedCurrentLocation, setOverrideUserLocation, refreshLocations, updateLocationServicesEnabled } =
    useLocationContext();
  const { serveNobody } = useServed();
  const siteOfTablet = useToRef(watchedCurrentLocation);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const refreshes = useLatestRequest();

  const stayAt = (site: Site | undefined) => {
    clearTimeout(timer.current);
    refreshes.outdate();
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
        async refreshSite() {
          const isLatest = refreshes.begin();
          // Location may have been switched on above the app, which doesn't hear of it.
          await Promise.allSettled([refreshLocations(), updateLocationServicesEnabled()]);
          if (isLatest()) lockLocationWithTimeout();
        },
        clearLockedLocation: () => stayAt(undefined),
        manaullySetLocation(site) {
          // Whoever was served stands at the site before.
          serveNobody();
          stayAt(site);
        },
      }}
    >
      {children}
    </AttendantLocationOverrideContextProvider>
  );
}
