export enum ECardReadStatus {
  /** The reader waits for the card. */
  scanCard = 0,
  /** Paid, or the card saved. */
  paymentScanSuccess = 1,
  paymentScanFail = 2,
  readerNotConnected = 3,
}
