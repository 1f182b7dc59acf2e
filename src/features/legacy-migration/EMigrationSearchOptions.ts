/** The words by which a tenant names the ways to look for an earlier plan that it offers. */
export enum EMigrationSearchOptions {
  RFID = 'RFID',
  LicensePlate = 'License Plate',
  UserInfo = 'User Info',
}
