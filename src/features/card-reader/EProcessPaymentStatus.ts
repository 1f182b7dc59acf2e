export enum EProcessPaymentStatus {
  Success = 'SUCCESS',
  /** The invoice was paid before. Nothing was charged. */
  InvoicePaid = 'INVOICE_PAID',
  Canceled = 'CANCELED',
  Failed = 'FAILED',
}
