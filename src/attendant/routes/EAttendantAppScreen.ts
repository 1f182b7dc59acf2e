/** The routes of the attendant app's root stack. */
export enum EAttendantAppScreen {
  Home = 'AttendantApp_Home',
  AttendantWizard = 'AttendantWizard',
  VehicleForm = 'VehicleForm',
  CreateTicketScreen = 'CreateTicketScreen',
  AttendantScoreCard = 'AttendantScoreCard',
  ReadOnlyCodeScreen = 'ReadOnlyCodeScreen',
  ScanCodeScreen = 'ScanCodeScreen',
  VOvevScanQrCodeScreen = 'VOvevScanQrCodeScreen',
  GateOverrides = 'GateOverrides',
  ShareApp = 'ShareApp',
  GiftCards = 'AttendantApp_GiftCards',
  Maintenance = 'Maintenance',
  /** A name without a route: products are sold in the wizard. */
  Merchandise = 'Merchandise',
  /** A name without a route. */
  MerchandiseCheckout = 'MerchandiseCheckout',
  CashManagement = 'CashManagement',
  Reports = 'Reports',
}
