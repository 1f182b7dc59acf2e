/** The steps by which customers bring a membership of the earlier point-of-sale system along. */
export enum EMigrationScreens {
  MigrationStart = 'MigrationStart',
  MembershipFound = 'MembershipFound',
  MembershipLookup = 'MembershipLookup',
  AddVehicles = 'AddVehicles',
  ConfirmPayment = 'ConfirmPayment',
  MigrationComplete = 'MigrationComplete',
  MigrationLiveLookupUser = 'MigrationLiveLookupUser',
  MigrationLiveLookupLocationSearch = 'MigrationLiveLookupLocationSearch',
}
