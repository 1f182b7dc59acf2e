import { initializeContext } from '@/core';
import type { Site } from '@/features/locations/Site';

/** Keeps the tablet at its site: near the edge of one its position would flicker between that and none. */
interface AttendantLocationOverride {
  /** Stays at the site where the tablet is for as long as that site says. Elsewhere the app goes by the position. */
  lockLocationWithTimeout: () => void;
  /** Loads the sites anew, then locks, unless another site was picked meanwhile. */
  refreshSite: () => Promise<void>;
  clearLockedLocation: () => void;
  /** Stays at a site that was picked, until the next lock. */
  manaullySetLocation: (site: Site | undefined) => void;
}

export const [
  AttendantLocationOverrideContext,
  useAttendantLocationOverride,
  AttendantLocationOverrideContextProvider,
] = initializeContext<AttendantLocationOverride>('Attendant Location Override');
