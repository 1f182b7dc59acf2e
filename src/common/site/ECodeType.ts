/** How a site takes a wash code. */
export enum ECodeType {
  Text = 'Text',
  BarCode = 'Bar Code',
  QRCode = 'QR Code',
  /** The customer shows nothing and scans the code at the gate instead. */
  ScanCode = 'Scan Code',
  EdgeDeviceVacuum = 'Edge Device Vacuum',
}
