/** Who may edit roles. */
export enum EAuthRoleEditAccess {
  None = 1,
  Admin = 2,
  Csr = 3,
}

/** The plan changes that a user with the CSR role may make. */
export enum ECsrPlanModificationAccess {
  None = 1,
  DowngradesOnly = 2,
  UpgradesAndDowngrades = 3,
}

/** How access to a site came about in the site hierarchy. */
export enum ELocationHierarchyPermissionAccessType {
  EXPLICIT = 'explicit',
  INHERITED = 'inherited',
}
