import { useOwnedState } from '@/core';
import type { LocationContextValue } from './useLocationContextProvider';

/**
 * The present site as it was when the owner came, or the first one that is known since. It stays when the position drifts
 * and when the app turns to another site; only its record follows what the server says.
 */
export function useKeptSite({ currentLocation, locations }: LocationContextValue, owner?: unknown) {
  const [kept, keep] = useOwnedState(owner, currentLocation);
  if (!kept && currentLocation) keep(currentLocation);
  return locations.find(({ id }) => id === kept?.id) ?? kept;
}
