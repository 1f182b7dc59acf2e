/** The routes of the wash wizard. */
export enum EWashWizardRouteNames {
  SelectWashCategory = 'SelectWashCategory',
  HaveAttachments = 'HaveAttachments',
  SelectWashType = 'SelectWashType',
  SelectAddOns = 'SelectAddOns',
  SelectInteriorWashType = 'SelectInteriorWashType',
  SelectInteriorAddOns = 'SelectInteriorAddOns',
  SelectDetailWashType = 'SelectDetailWashType',
  SelectDetailAddOns = 'SelectDetailAddOns',
  /** A name without a screen. */
  PayForAddOns = 'PayForAddOns',
  PayPerWash = 'PayPerWash',
  GeneratedCode = 'GeneratedCode',
  ScannedCode = 'ScannedCode',
  KioskCodeScannerScreen = 'KioskCodeScannerScreen',
  VOvevScanQRCode = 'VOvevScanQRCode',
  RwThankYouForPurchase = 'RwThankYouForPurchase',
  EdgeDeviceVacuumScan = 'EdgeDeviceVacuumScan',
  MemberWashCodeNotAllowed = 'MemberWashCodeNotAllowed',
}
