import { useBrandingContext, useHasAttendantPermissions } from '@/core';

/** Staff may use sites before they open, where the tenant allows it. */
export function useCanUseComingSoonLocations(): boolean {
  const isStaff = useHasAttendantPermissions();
  const { info } = useBrandingContext();
  return isStaff && info?.allow_coming_soon_locations_for_employees === true;
}
