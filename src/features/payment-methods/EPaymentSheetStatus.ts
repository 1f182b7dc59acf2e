/** How a payment sheet ended, be it to pay or to save a card. */
export enum EPaymentSheetStatus {
  /** Paid, or the card saved. */
  Paid = 'Paid',
  /** Closed by the customer. */
  Canceled = 'Canceled',
  Error = 'Error',
}
