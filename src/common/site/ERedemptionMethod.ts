export enum ERedemptionMethod {
  Attendant = 'Attendant',
  Kiosk = 'Kiosk',
  ThirdParty = '3rd Party',
  RFID = 'RFID',
  LPR = 'LPR',
  QRCode = 'QR Code',
  VOvev = 'vOvev',
}
