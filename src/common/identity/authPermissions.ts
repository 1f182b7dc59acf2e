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

export function mapAuthPermissionIdToDisplayLabel(id: number | undefined): EAuthPermissionDisplayLabel | undefined {
  return PERMISSIONS.find(permission => permission.id === id)?.label;
}

export function mapAuthPermissionIdToPermission(id: number | undefined): EUserPermission | undefined {
  return PERMISSIONS.find(permission => permission.id === id)?.text;
}

export function mapPermissionToAuthPermissionId(text: string): EAuthPermissionId | undefined {
  return PERMISSIONS.find(permission => permission.text === text)?.id;
}

const PERMISSIONS = (
  ['Admin', 'SuperAdmin', 'Csr', 'SuperCsr', 'SiteLead', 'Attendant', 'FleetAdmin', 'Maintenance'] as const
).map(name => ({
  id: EAuthPermissionId[name],
  label: EAuthPermissionDisplayLabel[name],
  text: EUserPermission[name],
}));
