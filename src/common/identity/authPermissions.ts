import { namesake } from '@/common/lists/namesake';

export enum EAuthPermissionId {
  Admin = 1,
  SuperAdmin = 2,
  Csr = 3,
  SuperCsr = 4,
  SiteLead = 5,
  Attendant = 6,
  FleetAdmin = 7,
  Maintenance = 8,
}

export enum EAuthPermissionDisplayLabel {
  Admin = 'Admin',
  SuperAdmin = 'Super Admin',
  Csr = 'CSR',
  SuperCsr = 'Super CSR',
  SiteLead = 'Site Lead',
  Attendant = 'Attendant',
  FleetAdmin = 'Fleet Admin',
  Maintenance = 'Maintenance',
}

/** Not the role texts of the sign-in token (`EAuthRole`): only "CSR" is both. */
export enum EUserPermission {
  Admin = 'ADMIN',
  SuperAdmin = 'SUPER_ADMIN',
  Csr = 'CSR',
  SuperCsr = 'SUPER_CSR',
  SiteLead = 'SITE_LEAD',
  Attendant = 'ATTENDANT',
  FleetAdmin = 'FLEET_ADMIN',
  Maintenance = 'MAINTENANCE',
}

export const mapAuthPermissionIdToDisplayLabel = (id: unknown) =>
  namesake(EAuthPermissionId, EAuthPermissionDisplayLabel, id);

export const mapAuthPermissionIdToPermission = (id: unknown) => namesake(EAuthPermissionId, EUserPermission, id);

export const mapPermissionToAuthPermissionId = (permission: unknown) =>
  namesake(EUserPermission, EAuthPermissionId, permission);
