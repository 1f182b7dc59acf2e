/** What is captured of a vehicle. */
export enum EScanType {
  RFID = 'RFID',
  VIN = 'VIN',
  LicensePlate = 'LICENSE_PLATE',
}
