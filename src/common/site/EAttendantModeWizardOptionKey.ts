export enum EAttendantModeWizardOptionKey {
  SelectWash = 'SELECT_WASH',
  PurchaseMembership = 'PURCHASE_MEMBERSHIP',
  MigrateMembership = 'MIGRATE_MEMBERSHIP',
  LookupAccount = 'LOOKUP_ACCOUNT',
  ScanRfidLicensePlate = 'SCAN_RFID_LICENSE_PLATE',
  ManageMembership = 'MANAGE_MEMBERSHIP',
  ManageAccount = 'MANAGE_ACCOUNT',
  /** Take the vehicle out of the line. */
  BailOut = 'BAIL_OUT',
  Rewash = 'REWASH',
  StartNewSession = 'START_NEW_SESSION',
  PurchaseInterior = 'PURCHASE_INTERIOR',
  ScanCode = 'SCAN_CODE',
  RemoveInteriorSession = 'REMOVE_INTERIOR_SESSION',
  PurchaseDetail = 'PURCHASE_DETAIL',
  UnpauseMembership = 'UNPAUSE_MEMBERSHIP',
  PurchaseWashBook = 'PURCHASE_WASH_BOOK',
}
