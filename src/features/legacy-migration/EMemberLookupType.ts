/** By what a member is looked for. */
export enum EMemberLookupType {
  /** The number on the tag. */
  AccountNumber = 'AccountNumber',
  LicensePlate = 'LicensePlate',
  VIN = 'VIN',
  UserInfo = 'UserInfo',
}
