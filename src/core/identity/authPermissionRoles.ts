import { EAuthPermissionId } from '@/common';
import { EAuthPermission } from '@/core/auth/EAuthPermission';

/** The role in the token for a permission as server configuration names it. Nothing for one that the server has since got. */
export function mapAuthPermissionIdToRole(id: number): EAuthPermission | undefined {
  return ROLES.find(([permissionId]) => permissionId === id)?.[1];
}

/** Nothing for the groups that the tenant has for other things. */
export function mapRoleToAuthPermissionId(role: string): EAuthPermissionId | undefined {
  return ROLES.find(([, permission]) => permission === role)?.[0];
}

/** A role's own id comes first. */
const ROLES: [EAuthPermissionId, EAuthPermission][] = [
  [EAuthPermissionId.Admin, EAuthPermission.Admin],
  [EAuthPermissionId.SuperAdmin, EAuthPermission.Admin],
  [EAuthPermissionId.Csr, EAuthPermission.Csr],
  [EAuthPermissionId.SuperCsr, EAuthPermission.Csr],
  [EAuthPermissionId.SiteLead, EAuthPermission.SiteLead],
  [EAuthPermissionId.Attendant, EAuthPermission.Attendant],
  [EAuthPermissionId.FleetAdmin, EAuthPermission.Fleet],
  [EAuthPermissionId.Maintenance, EAuthPermission.Maintenance],
];
