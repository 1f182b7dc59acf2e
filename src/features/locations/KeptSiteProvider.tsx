import type { PropsWithChildren } from 'react';
import { LocationContextProvider, useLocationContext } from './LocationContext';
import { useKeptSite } from './useKeptSite';

/** For tools that move machines or money: they act at the site at which they were opened. */
export function KeptSiteProvider({ children }: PropsWithChildren) {
  const location = useLocationContext();
  const currentLocation = useKeptSite(location);
  return <LocationContextProvider value={{ ...location, currentLocation }}>{children}</LocationContextProvider>;
}
