import { EAuthPermissionId } from '@/common';
import {
  useBrandingContext,
  useHasAttendantPermissions,
  useHasCsrPermissions,
  useHasMaintenancePermissions,
  useHasSiteLeadPermissions,
  useIsAdmin,
} from '@/core';

/** Whether the staff member may work for another site than the one where the tablet is. */
export function useHasJumpToLocationPermissions() {
  const { attendantModeConfiguration } = useBrandingContext();
  const holds: Partial<Record<number, boolean>> = {
    [EAuthPermissionId.Admin]: useIsAdmin(),
    [EAuthPermissionId.Csr]: useHasCsrPermissions(),
    [EAuthPermissionId.SiteLead]: useHasSiteLeadPermissions(),
    [EAuthPermissionId.Attendant]: useHasAttendantPermissions(),
    [EAuthPermissionId.Maintenance]: useHasMaintenancePermissions(),
  };
  return holds[attendantModeConfiguration?.jump_to_location_required_auth_permission_id ?? -1] ?? false;
}
