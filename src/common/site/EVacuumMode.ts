/** How a customer starts a site's vacuum: by showing a code, or by scanning the one on its station. */
export enum EVacuumMode {
  DisplayCode = 'Display Code',
  ScanQrCode = 'Scan QR Code',
}
