/** The staff roles, as the groups of the sign-in token name them. */
export enum EAuthRole {
  Admin = 'Admin',
  Csr = 'CSR',
  SiteLead = 'SiteLead',
  Attendant = 'Attendant',
  Fleet = 'Fleet',
  Maintenance = 'Maintenance',
}

export const EAuthRoleLabel = {
  [EAuthRole.Admin]: 'Admin',
  [EAuthRole.Csr]: 'CSR',
  [EAuthRole.SiteLead]: 'Site Lead',
  [EAuthRole.Attendant]: 'Attendant',
  [EAuthRole.Fleet]: 'Fleet',
  [EAuthRole.Maintenance]: 'Maintenance',
} as const satisfies Record<EAuthRole, string>;

/** The highest role first. */
export const userPermissionsPriority = [EAuthRole.Admin, EAuthRole.Csr, EAuthRole.SiteLead, EAuthRole.Fleet];
