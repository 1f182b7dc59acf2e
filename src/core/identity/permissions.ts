import { use } from 'react';
import type { EAuthPermissionId } from '@/common';
import { AuthContext } from '@/core/auth/AuthContext';
import { EAuthPermission } from '@/core/auth/EAuthPermission';
import { useBrandingContext } from '@/core/theme/BrandingContext';
import { mapAuthPermissionIdToRole, mapRoleToAuthPermissionId } from './authPermissionRoles';

// Each of these roles may do what the next one may.
const LADDER = [
  EAuthPermission.Admin,
  EAuthPermission.Csr,
  EAuthPermission.SiteLead,
  EAuthPermission.Attendant,
  EAuthPermission.Maintenance,
];

export const useIsAdmin = () => useHolds([EAuthPermission.Admin]);
export const useHasCsrPermissions = () => useHoldsAtLeast(EAuthPermission.Csr);
export const useHasSiteLeadPermissions = () => useHoldsAtLeast(EAuthPermission.SiteLead);
export const useHasAttendantPermissions = () => useHoldsAtLeast(EAuthPermission.Attendant);
export const useHasMaintenancePermissions = () => useHoldsAtLeast(EAuthPermission.Maintenance);

/** Higher roles don't count. */
export const useIsSiteLead = () => useHolds([EAuthPermission.SiteLead]);
/** Higher roles don't count. */
export const useIsAttendant = () => useHolds([EAuthPermission.Attendant]);

/** Whether the tenant lets one of the user's roles put the attendant app into maintenance. */
export function useHasAttendantModeMaintenancePermissions() {
  const { attendantModeConfiguration } = useBrandingContext();
  return useHoldsOneOf(attendantModeConfiguration?.maintenance_mode_auth_permissions);
}

export function useHasCashManagementPermissions() {
  const { attendantModeConfiguration } = useBrandingContext();
  return useHoldsOneOf(attendantModeConfiguration?.cashManagementUserPermissions?.map(({ role_id }) => role_id));
}

export function useUserPermissionsAuthIds(): EAuthPermissionId[] {
  return useRoles().flatMap(role => mapRoleToAuthPermissionId(role) ?? []);
}

function useHoldsAtLeast(role: EAuthPermission) {
  return useHolds(LADDER.slice(0, LADDER.indexOf(role) + 1));
}

function useHolds(wanted: EAuthPermission[]) {
  return useRoles().some(role => wanted.some(text => role.includes(text)));
}

function useHoldsOneOf(ids: EAuthPermissionId[] | null | undefined) {
  return useRoles().some(role => ids?.some(id => mapAuthPermissionIdToRole(id) === role));
}

function useRoles() {
  return use(AuthContext).userPermissions ?? [];
}
