/** Where the operator knows a contact from. */
export enum EContactSourceId {
  ZudUser = 1,
  ManualUpload = 2,
  LegacyImport = 3,
  SorvaneScanLicensePlate = 4,
  SorvaneScanRfid = 5,
  PromotionalForm = 6,
}

export enum EContactSourceLabel {
  ZudUser = 'ZUD_USER',
  ManualUpload = 'MANUAL_UPLOAD',
  LegacyImport = 'LEGACY_IMPORT',
  SorvaneScanLicensePlate = 'SORVANE_SCAN_LICENSE_PLATE',
  SorvaneScanRfid = 'SORVANE_SCAN_RFID',
  PromotionalForm = 'PROMOTIONAL_FORM',
}
