/** How the tenant takes over members of its earlier point-of-sale system. */
export enum ELegacyMemberMigrationId {
  None = 1,
  Search = 2,
  SearchAndMigrate = 3,
}

export enum ELegacyMemberMigrationLabel {
  None = 'None',
  Search = 'Search',
  SearchAndMigrate = 'Search & Migrate',
}
