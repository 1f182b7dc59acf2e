export enum EProcessPaymentStatus {
  Success = 'SUCCESS',
  /** It was before. Nothing was charged. */
  InvoicePaid = 'INVOICE_PAID',
  Canceled = 'CANCELED',
  Failed = 'FAILED',
}
