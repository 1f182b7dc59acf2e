export enum EInvoicePaymentReceiptStatusId {
  Sent = 1,
  Skipped = 2,
  Error = 3,
}

export enum EInvoicePaymentReceiptStatusLabel {
  Sent = 'Sent',
  Skipped = 'Skipped',
  Error = 'Error',
}
